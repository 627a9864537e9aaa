namespace Brakkel.Engine;

/// <summary>A tween that changes nothing and only takes time, for delayed calls and pauses.</summary>
sealed class DelayTween(double seconds) : ShareTween(seconds)
{
    private protected override void Show(float share) { }
}
