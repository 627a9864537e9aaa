namespace Brakkel.Platform;

/// Lets several slow the game down at once. Game time passes with the product of their scales.
public interface ITimeScaleService
{
    void SetTimeScale(TimeScaleAxis handle, float value);
    /// 0 where none was ever set, although that one slows nothing down.
    float GetTimeScale(TimeScaleAxis handle);
    float GetTotalTimeScale();
}
