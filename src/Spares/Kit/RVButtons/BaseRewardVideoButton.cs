using Brakkel.Engine;
using R3;

namespace Modules.Tarnlet.RVButtons;

/// <summary>A rewarded-video button with a second button, by which the player declines the video.</summary>
public class BaseRewardVideoButton : SingleRewardedVideoButton
{
    Button? skipButton;

    public event Action? OnSkipButtonClick;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        skipButton.Connect(SkipButton_OnClick);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        skipButton.Disconnect(SkipButton_OnClick);
    }

    public override void SetInteractable(bool isInteractable)
    {
        base.SetInteractable(isInteractable);
        skipButton.SetInteractable(isInteractable);
    }

    protected void SkipButton_OnClick(Unit click)
    {
        OnSkipButtonClick?.Invoke();
        ResetButtonCondition();
    }
}
