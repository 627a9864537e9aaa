using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.UI;

/// As wide as its character's health is great, compared with what it was at first.
public class DynamicHealthBar : HealthBar
{
    const float HealthGrowFactor = 1.5f;

    [Bound] RectTransform rootRect = null!;
    [Bound] Vector2 minMaxWidth;
    [Bound(Optional = true)] bool hideBarOnStart = true;
    /// The health that goes with these widths.
    Vector2 minMaxValueBorders;

    public override void Initialize(int health, ICharacterManager character)
    {
        base.Initialize(health, character);
        SetBarActive(true, globalActivity: true);
        minMaxValueBorders = new(health, health * HealthGrowFactor);
        UpdateHealthBarWidth();
        UpdateProgressBar(hideBarOnStart, animateMain: false, showBar: false);
    }

    public void UpdateHealthBarWidth()
    {
        float range = minMaxValueBorders.Y - minMaxValueBorders.X;
        float share = range == 0 ? 0 : Math.Clamp((initHealth - minMaxValueBorders.X) / range, 0, 1);
        rootRect.SizeDelta = rootRect.SizeDelta with { X = minMaxWidth.X + (minMaxWidth.Y - minMaxWidth.X) * share };
        MeasureFill();
    }
}
