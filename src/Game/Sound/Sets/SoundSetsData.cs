using Brakkel.Engine;

namespace Brakkel.Sound;

public class SoundSetsData : DataAsset
{
    List<SoundSet> nameToSoundSet = [];

    public SoundSet? GetSoundSet(string name) => nameToSoundSet.Find(s => s.Name == name);
}
