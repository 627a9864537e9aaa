using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Starts all effects of a projectile together.</summary>
public sealed class BulletParticleSystemController : Component
{
    [Bound(Optional = true)] EffectPlayer[] particleSystems = [];

    public void Init() => particleSystems = [.. this.GetComponentsInChildren<EffectPlayer>()];

    public void StartParticleSystem()
    {
        foreach (var effect in particleSystems)
            effect.Play();
    }
}
