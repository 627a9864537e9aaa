namespace Brakkel.Platform;

/// <summary>Lets several causes slow the game down at the same time. The speed of the game is the product of their scales.</summary>
public interface ITimeScaleService
{
    void SetTimeScale(TimeScaleAxis handle, float value);
    /// <summary>Returns 0 for a scale that was never set, although such a scale doesn't slow anything down.</summary>
    float GetTimeScale(TimeScaleAxis handle);
    float GetTotalTimeScale();
}
