namespace Brakkel.Engine;

/// <summary>A tween that passes its progress to a callback in every frame.</summary>
sealed class CallTween(double seconds, Action<float> call) : ShareTween(seconds)
{
    private protected override void Show(float share) => call(share);
}
