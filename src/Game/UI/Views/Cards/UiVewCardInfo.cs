using Brakkel.Engine;
using Brakkel.Platform;
using Modules.Platform;

namespace Brakkel.UI;

/// The sheet below a card that says what it does. It folds away.
public class UiVewCardInfo : UiView
{
    static readonly int active = Animator.Id("Active"), initialActive = Animator.Id("InitialActive"), initialInactive = Animator.Id("InitialInactive");

    [Bound] public Animator InfoAnimator = null!;
    [Bound] public Label InfoText = null!;

    bool isFresh;

    /// The animator wakes after this, and would not hear it yet.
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

    /// Without the motion of folding.
    public void SetActiveAdditionalInfoInitialState(bool isActive)
    {
        isFresh = false;
        InfoAnimator.SetTrigger(isActive ? initialActive : initialInactive);
        InfoAnimator.SetBool(active, isActive);
    }
}
