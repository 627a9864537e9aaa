using Brakkel.Engine;
using Brakkel.Platform;
using Modules.Platform;

namespace Brakkel.UI;

/// <summary>The sheet below a card that describes its effect. It can be folded away.</summary>
public class UiVewCardInfo : UiView
{
    static readonly int active = Animator.Id("Active"), initialActive = Animator.Id("InitialActive"), initialInactive = Animator.Id("InitialInactive");

    [Bound] public Animator InfoAnimator = null!;
    [Bound] public Label InfoText = null!;

    bool isFresh;

    /// <summary>Leaves the initial state to WhenLateUpdated, because the animator isn't ready for it yet.</summary>
    protected override void WhenEnabled() => isFresh = true;

    protected override void WhenLateUpdated()
    {
        if (isFresh)
            SetActiveAdditionalInfoInitialState(CustomPlayerPrefs.GetBool(PrefsKeys.AdditionalInfoInitialActive, true));
    }

    public void ActiveAdditionalInfo(bool isActive)
    {
        isFresh = false;
        InfoAnimator.SetBool(active, isActive);
    }

    /// <summary>Opens or folds the sheet at once, without an animation.</summary>
    public void SetActiveAdditionalInfoInitialState(bool isActive)
    {
        isFresh = false;
        InfoAnimator.SetTrigger(isActive ? initialActive : initialInactive);
        InfoAnimator.SetBool(active, isActive);
    }
}
