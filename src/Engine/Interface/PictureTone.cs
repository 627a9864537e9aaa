namespace Brakkel.Engine;

/// How the colours of a picture are changed while it is drawn: first towards grey, then towards each other, then brighter or darker,
/// and at last tinted. The values go from 0 to 1, the brightness beyond it.
public readonly record struct PictureTone(float Grayness, float Compression, float Brightness, Color Tint)
{
    public static readonly PictureTone Plain = new(0, 0, 1, Color.White), Gray = Plain with { Grayness = 1 };
}
