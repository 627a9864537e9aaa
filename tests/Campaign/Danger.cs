using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Campaign;

/// <summary>Something that hurts heroes within a radius, more in its middle than at its edge. It moves on with its velocity.</summary>
readonly record struct Danger(Vector3 Middle, Vector3 Velocity, float Radius, float Weight)
{
    /// <summary>Returns how much it would hurt a hero that stands at this place, this number of seconds from now.</summary>
    public float HurtAt(Vector3 place, float seconds) => Weight * MathF.Max(0, Radius - (place - Middle - Velocity * seconds).Flat().Length());
}
