namespace Brakkel.Engine;

/// A tween that shows a share of its way, from 0 to 1 and with some eases beyond.
public abstract class ShareTween(double seconds) : Tween
{
    internal Ease Ease = Tweens.DefaultEase;
    internal Func<float, float>? Shape;

    private protected double seconds = seconds;
    public override double Duration => seconds;

    /// Goes its way again from now on, delay included, whether it still runs or has ended.
    /// What happens often keeps its tween, and so makes nothing new each time.
    public void Restart(double newSeconds)
    {
        if (Sequence is not null)
            throw new InvalidOperationException("What stands in a sequence begins when that does.");
        seconds = newSeconds;
        BeginAnew();
    }

    private protected abstract void Show(float share);

    private protected sealed override void Show(double moment)
    {
        if (IsPointless)
            return;
        float share = seconds <= 0 ? 1 : (float)(moment / seconds);
        Show(Shape is null ? Ease.At(share) : Shape(share));
    }
}
