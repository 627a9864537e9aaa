using System.Globalization;
using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Helpers;

namespace Brakkel.UI;

/// The number that rises from an enemy when it is hit. Further hits are added to it, and let it leap again.
public sealed class IngameDamageValue : Component
{
    [Bound(Optional = true)] float tweenMoveDuration = 0.4f;
    [Bound(Optional = true)] float moveDistanceMultiplier = 3;
    long damageValue;
    Tween? tween;

    /// The enemy that it belongs to, as long as it is seen.
    public SceneObject? Owner { get; private set; }

    public void SetValue(SceneObject owner, int value, Vector3 direction)
    {
        (Owner, damageValue) = (owner, value);
        var way = direction.Normalized().Flat();
        tween = Transform.MoveTo(Transform.Position + way * moveDistanceMultiplier, tweenMoveDuration);
        Show();
    }

    public void UpdateValue(int additionalDamage)
    {
        damageValue += additionalDamage;
        Show();
    }

    void Show()
    {
        this.GetComponent<VfxRegulator>()?.Initialize(OnStop);
        var number = this.GetComponent<EffectPlayer>()!;
        number.Text = GetFormattedDamage();
        number.Play();
    }

    /// Thousands and millions without their rest.
    public string GetFormattedDamage() => damageValue switch
    {
        > 999999 => string.Create(CultureInfo.InvariantCulture, $"{damageValue / 1000000}M"),
        < 1000 => damageValue.ToString(CultureInfo.InvariantCulture),
        _ => string.Create(CultureInfo.InvariantCulture, $"{damageValue / 1000}K"),
    };

    void OnStop()
    {
        Clear();
        SceneObjectPool.Deactivate(SceneObject);
    }

    void Clear()
    {
        tween?.Kill();
        (damageValue, Owner) = (0, null);
    }

    protected override void WhenDisabled() => Clear();
}
