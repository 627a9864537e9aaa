using Modules.General.Abstraction;

namespace Modules.Tarnlet.RVButtons;

/// <summary>A rewarded-video button that reports the result after it has updated its own state.</summary>
public class RewardedVideoAdvertisingButton : BaseRewardVideoButton
{
    public event Action<AdActionResultType>? OnRewardedVideoButtonShow;

    protected override void OnRewardedVideoShow(AdActionResultType result)
    {
        base.OnRewardedVideoShow(result);
        OnRewardedVideoButtonShow?.Invoke(result);
    }

    public void StopRewardRequest() => isTimerStarted = false;
}
