namespace Brakkel.Sound;

/// <summary>A group of similar sounds.</summary>
public class SoundGroup
{
    List<string> soundNames = [];

    public List<string> SoundNames => soundNames;
}
