using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Lets its object swing around its base after a hit.</summary>
public sealed class Jiggling : Component
{
    const float Seconds = 0.7f, Swings = 3;

    /// <summary>The largest change of the scale. RotationAmount is the largest rotation, in degrees.</summary>
    public Vector3 ScaleAmount { get; set; }
    public Vector3 RotationAmount { get; set; }

    Vector3 scale, angles;
    Tween? swing;

    public void StartJiggle()
    {
        if (swing is { IsRunning: true })
            swing.Kill(complete: true);
        (scale, angles) = (Transform.LocalScale, Transform.LocalEulerAngles);
        swing = Tweens.Float(0, 1, Seconds, Show).TiedTo(this);
    }

    void Show(float share)
    {
        float swung = MathF.Sin(share * Swings * MathF.Tau) * (1 - share) * (1 - share);
        Transform.LocalScale = scale * (Vector3.One + ScaleAmount * swung);
        Transform.LocalEulerAngles = angles + RotationAmount * swung;
    }
}
