namespace Brakkel.Engine;

/// Nothing but time: for delayed calls and for pauses.
sealed class DelayTween(double seconds) : ShareTween(seconds)
{
    private protected override void Show(float share) { }
}
