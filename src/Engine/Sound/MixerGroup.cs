namespace Brakkel.Engine;

/// Sounds that are made louder or softer together.
public class MixerGroup : DataAsset
{
    float volume = 1;

    public float Volume { get => volume; set => volume = value; }
}
