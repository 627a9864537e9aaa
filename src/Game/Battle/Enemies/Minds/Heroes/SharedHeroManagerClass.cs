using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The hero that the behaviour tree controls.</summary>
public sealed class SharedHeroManagerClass : SharedVariable<HeroManager>
{
    public static implicit operator SharedHeroManagerClass(HeroManager value) => new() { Value = value };
}
