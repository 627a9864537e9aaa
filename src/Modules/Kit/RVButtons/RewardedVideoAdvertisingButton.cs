using Modules.General.Abstraction;

namespace Modules.Tarnlet.RVButtons;

/// For screens that want to hear of the result when the button has settled.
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
