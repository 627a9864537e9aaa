namespace Brakkel.Engine;

/// Nothing but time: for delayed calls and for pauses.
sealed class DelayTween(double seconds) : Tween
{
    public override double Duration => seconds;
    private protected override void Show(double moment) { }
}
