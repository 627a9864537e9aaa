using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows short texts that fly away from a point on the screen.</summary>
public class UiFxView : UiView
{
    const int PoolCount = 10;
    const float FadeDuration = 0.2f, MoveDuration = 0.5f, InitialPositionRadius = 7;

    [Bound] public UiFxItemView FxItemView = null!;
    TemplatePool<UiFxItemView> poolFxItem = null!;
    Color startAmountColor;

    protected override void WhenCreated()
    {
        startAmountColor = FxItemView.TextAmount.Color;
        poolFxItem = new(FxItemView, FxItemView.Transform.Parent!, PoolCount);
    }

    public void MissedAnimation(string text, Vector3 startPosition, Action? complete = null) =>
        MissedAnimation(Tweens.Sequence(), text, poolFxItem, startPosition).TiedTo(this).WhenCompleted(() => complete?.Invoke());

    TweenSequence MissedAnimation(TweenSequence sequence, string text, TemplatePool<UiFxItemView> pool, Vector3 startPosition)
    {
        var item = pool.GetFirstAvailable();
        PreparePoolObject(item, startPosition);
        item.TextAmount.Text = text;
        var end = AnimationUtils.GetInitialGoldenRatioPosition(startPosition, Luck.Range(10, 20), InitialPositionRadius * this.GetComponentInParent<Canvas>()!.ScaleFactor);
        return sequence
            .Append(item.Transform.MoveTo(end, MoveDuration).Eased(Ease.OutCubic)).Join(item.TextAmount.FadeTo(1, FadeDuration))
            .Append(item.Transform.ScaleTo(0.5f, MoveDuration)).Join(item.TextAmount.FadeTo(0, FadeDuration))
            .Append(() => item.SceneObject.IsActive = false);
    }

    void PreparePoolObject(UiFxItemView item, Vector3 startPosition)
    {
        item.TextAmount.Color = startAmountColor with { A = 0 };
        item.TextAmount.Transform.LocalScale = item.Transform.LocalScale = Vector3.One;
        item.Transform.Position = startPosition;
        item.SceneObject.IsActive = true;
    }
}
