using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// The light that goes with the squad in dark rooms.
public sealed class NightGlow
{
    Vector4 light;
    bool enabled;

    /// How far it shines fully, and how far beyond that it fades.
    public void Initialize(float sphereRadius, float sphereFalloff) => light.W = sphereRadius + sphereFalloff;

    public void SetEnabled(bool value)
    {
        enabled = value;
        if (!value)
            Lighting.Current.Lanterns.Remove(light);
    }

    public void Update(Vector3 position)
    {
        if (!enabled)
            return;
        // Each room has a light of its own, and starts without this one.
        var lanterns = Lighting.Current.Lanterns;
        int place = lanterns.IndexOf(light);
        light = new(position, light.W);
        if (place < 0)
            lanterns.Add(light);
        else
            lanterns[place] = light;
    }
}
