using Brakkel.Engine;

namespace Brakkel.Sound;

public class SoundSetsData : DataAsset
{
    List<SoundSet> nameToSoundSet = [];

    public IEnumerable<string> Names => nameToSoundSet.Select(static set => set.Name);

    public SoundSet? GetSoundSet(string name)
    {
        foreach (var set in nameToSoundSet)
            if (set.Name == name)
                return set;
        return null;
    }
}
