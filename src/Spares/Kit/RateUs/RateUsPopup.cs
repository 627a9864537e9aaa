using Brakkel.Engine;
using R3;

namespace Modules.Tarnlet.RateUs;

/// <summary>Asks the player for one to five stars. Players who give at least four are also sent to the game's page in the store.</summary>
public class RateUsPopup : Component
{
    const int StartCountToSendRating = 4;

    static Action? exit;

    Animator? animator;
    protected Button? closePopupButton, nextStateButton;
    [Bound] protected StateButton rateStateButton = null!;
    /// <summary>The stars from left to right.</summary>
    [Bound] List<StarButton> starButtons = [];

    /// <summary>0 while no star is chosen.</summary>
    int currentRateStars;

    public static event Action? OnExit
    {
        add
        {
            StaticState.Register(Forget);
            exit += value;
        }
        remove => exit -= value;
    }

    static void Forget() => exit = null;

    /// <summary>Returns whether the popup should be shown. This is true only once per installation.</summary>
    public static bool Show()
    {
        if (RateUsSettings.WasGameRateShown)
            return false;
        return RateUsSettings.WasGameRateShown = true;
    }

    protected override void WhenStarted() => ForgetStars();

    protected void ForgetStars()
    {
        currentRateStars = 0;
        starButtons.ForEach(static s => s.fillStar.SceneObject.IsActive = false);
        rateStateButton.SetActive(false);
    }

    protected override void WhenEnabled()
    {
        for (int i = 0; i < starButtons.Count; i++)
        {
            int index = i;
            starButtons[i].button.Clicked.Add(_ => StarButton_OnClick(index));
        }
        closePopupButton.Connect(CloseButton_OnClick);
        nextStateButton.Connect(CloseButton_OnClick);
        rateStateButton.activeButton.Connect(RateButton_OnClick);
    }

    protected override void WhenDisabled()
    {
        starButtons.ForEach(static s => s.button.Clicked.Clear());
        closePopupButton.Disconnect(CloseButton_OnClick);
        nextStateButton.Disconnect(CloseButton_OnClick);
        rateStateButton.activeButton.Disconnect(RateButton_OnClick);
    }

    public virtual void OnShow() => animator.Appear();
    public virtual void OnHide() => animator.Disappear();

    public virtual void ClosePopup()
    {
        exit?.Invoke();
        OnHide();
    }

    protected void CloseButton_OnClick(Unit click) => ClosePopup();

    protected virtual void StarButton_OnClick(int index)
    {
        if (currentRateStars == 0)
            starButtons.ForEach(static s => s.Rest());
        for (int i = 0; i < starButtons.Count; i++)
            starButtons[i].fillStar.SceneObject.IsActive = i <= index;
        currentRateStars = index + 1;
        rateStateButton.SetActive(true);
    }

    protected virtual void RateButton_OnClick(Unit click)
    {
        SendRating();
        ClosePopup();
    }

    protected void SendRating()
    {
        var service = RateUsService.Instance!;
        if (currentRateStars < StartCountToSendRating)
            service.SetRated();
        else
            service.RateApp();
    }
}
