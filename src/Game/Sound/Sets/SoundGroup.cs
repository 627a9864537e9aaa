namespace Brakkel.Sound;

/// Sounds that are alike.
public class SoundGroup
{
    List<string> soundNames = [];

    public List<string> SoundNames => soundNames;
}
