namespace Brakkel.Engine;

/// <summary>A group of sounds that share a volume setting.</summary>
public class MixerGroup : DataAsset
{
    float volume = 1;

    public float Volume { get => volume; set => volume = value; }
}
