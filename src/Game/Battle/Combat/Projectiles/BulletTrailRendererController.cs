using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Switches a projectile's trails and effects on and off together with its object.</summary>
public sealed class BulletTrailRendererController : Component
{
    [Bound(Optional = true)] Trail[]? trailRenderers;

    public void Init() => trailRenderers = [.. this.GetComponentsInChildren<Trail>()];

    protected override void WhenEnabled() => ToggleEffects(true, clearTrails: false);
    protected override void WhenDisabled() => ToggleEffects(false, clearTrails: true);

    /// <summary>Switches the trails and effects. Does nothing until the trails are set.</summary>
    public void ToggleEffects(bool value, bool clearTrails)
    {
        if (trailRenderers is null)
            return;
        foreach (var trail in trailRenderers)
        {
            trail.IsOn = value;
            if (clearTrails)
                trail.Clear();
        }
        foreach (var effect in this.GetComponentsInChildren<EffectPlayer>(includeInactive: true))
            if (value)
                effect.Play();
            else
                effect.Stop();
    }
}
