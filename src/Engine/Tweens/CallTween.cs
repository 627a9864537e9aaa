namespace Brakkel.Engine;

/// Hands each moment's share to a call of the caller's.
sealed class CallTween(double seconds, Action<float> call) : ShareTween(seconds)
{
    private protected override void Show(float share) => call(share);
}
