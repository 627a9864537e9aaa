using Brakkel.Engine;

namespace Brakkel.Sound;

public class SoundSetsData : DataAsset
{
    List<SoundSet> nameToSoundSet = [];

    public SoundSet? GetSoundSet(string name)
    {
        foreach (var set in nameToSoundSet)
            if (set.Name == name)
                return set;
        return null;
    }
}
