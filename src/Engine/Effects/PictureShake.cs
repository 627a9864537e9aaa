using System.Numerics;

namespace Brakkel.Engine;

/// How hard blows and blasts shake the picture. The camera adds the offset to its own place in every frame.
public static class PictureShake
{
    const float Seconds = 0.4f;
    /// More would only hurt the eyes.
    const float Most = 0.5f;

    static readonly (double Start, float Strength)[] shakes = new (double, float)[8];
    static int next;

    /// Effects call it when they begin; strength is in units.
    public static void Add(float strength)
    {
        StaticState.Register(Clear);
        shakes[next++ % shakes.Length] = (Clock.Time, strength);
    }

    /// In units, to the right and up of the picture. It dies away within half a second, and stands still with game time.
    public static Vector2 Offset
    {
        get
        {
            var push = Vector2.Zero;
            for (int i = 0; i < shakes.Length; i++)
            {
                float age = (float)(Clock.Time - shakes[i].Start), left = 1 - age / Seconds;
                if (left is > 0 and <= 1)
                    push += new Vector2(MathF.Sin(age * 83 + i), MathF.Cos(age * 71)) * (shakes[i].Strength * left * left);
            }
            float length = push.Length();
            return length > Most ? push * (Most / length) : push;
        }
    }

    static void Clear() => Array.Clear(shakes);
}
