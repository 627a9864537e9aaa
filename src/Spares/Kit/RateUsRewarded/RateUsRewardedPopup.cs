using Brakkel.Engine;
using Modules.General;
using Modules.Tarnlet.RateUs;
using R3;

namespace Modules.Tarnlet.RateUsRewarded;

/// <summary>A rating popup that thanks the player for any rating with a reward, if one is available.</summary>
public class RateUsRewardedPopup : RateUsPopup
{
    public class Data
    {
        public SceneObject? rewardRoot;
        public List<Label> rewardFormatTexts = [];
        public Button? receiveRewardButton;
        /// <summary>Shown only after the player has rated the game.</summary>
        public SceneObject? ratedRoot;
        public Label? thanksText, descriptionText;
        /// <summary>Particle effects, which play while these objects are active.</summary>
        public SceneObject? particleFlash, particleIdle;
        /// <summary>In seconds.</summary>
        public float loaderButtonShowDuration;
        public SceneObject? loaderButton;
        public SkeletalSequencePlayer.Data? sequenceAnimationData;
        /// <summary>The seconds until the animated figure appears.</summary>
        public float animationDelay;
    }

    const string DefaultMessage = "DefaultMessage", StarPressedAnimatorKey = "StarPressed", SwitchToRewardAnimatorKey = "SwitchToReward";

    Animator? mainAnimator;
    [Bound] Data commonData = new();

    IRateUsRewardedPopupSettings settings = new RateUsRewardedPopupSettings();

    public event Action? OnRewardCallback, OnHideCallback, OnShouldPlayFxs;

    /// <summary>Does nothing, because <see cref="Initialize"/> already resets the stars.</summary>
    protected override void WhenStarted() { }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        nextStateButton.Disconnect(CloseButton_OnClick);
        commonData.receiveRewardButton.Connect(ReceiveRewardButton_OnClick);
        OnShouldPlayFxs += PlayFlash;
    }

    protected override void WhenDisabled()
    {
        commonData.receiveRewardButton.Disconnect(ReceiveRewardButton_OnClick);
        OnShouldPlayFxs -= PlayFlash;
        base.WhenDisabled();
    }

    void PlayFlash() => commonData.particleFlash.Switch(true);

    public virtual void Initialize(IRateUsRewardedPopupSettings settings)
    {
        this.settings = settings;
        (OnRewardCallback, OnHideCallback) = (settings.RewardCallback, settings.HideCallback);
        commonData.descriptionText.Write(settings.Description ?? DefaultMessage);
        commonData.thanksText.Write(settings.ThankYouText ?? DefaultMessage);
        commonData.rewardFormatTexts.ForEach(l => l.Text = settings.RewardText ?? DefaultMessage);
        ForgetStars();
        commonData.loaderButton.Switch(false);
        commonData.receiveRewardButton.Switch(false);
        commonData.ratedRoot.Switch(false);
        commonData.rewardRoot.Switch(settings.IsRewardAvailable);
        commonData.particleIdle.Switch(true);
        ScheduleAppearance();
    }

    void ScheduleAppearance()
    {
        if (commonData.sequenceAnimationData is not { skeletonGraphic: { } figure } sequence)
            return;
        figure.SceneObject.IsActive = false;
        Scheduler.Instance.CallMethodWithDelay(this, () =>
        {
            figure.SceneObject.IsActive = true;
            SkeletalSequencePlayer.Play(sequence, 0, shouldLoopEnd: true);
        }, commonData.animationDelay);
    }

    protected override void RateButton_OnClick(Unit click)
    {
        mainAnimator.SetTrigger(StarPressedAnimatorKey);
        SendRating();
        if (settings.IsRewardAvailable)
            SwitchToReward();
        else
            ClosePopup();
    }

    void SwitchToReward()
    {
        rateStateButton.Hide();
        mainAnimator.SetTrigger(SwitchToRewardAnimatorKey);
        commonData.ratedRoot.Switch(true);
        commonData.descriptionText.Write(settings.FeedbackText ?? DefaultMessage);
        commonData.receiveRewardButton.Switch(true);
    }

    protected virtual void ReceiveRewardButton_OnClick(Unit click)
    {
        // Prevents a second press while the popup disappears.
        commonData.receiveRewardButton.Switch(false);
        OnRewardCallback?.Invoke();
        ClosePopup();
    }

    public override void ClosePopup()
    {
        Scheduler.Instance.UnscheduleAllMethodForTarget(this);
        commonData.particleIdle.Switch(false);
        commonData.particleFlash.Switch(false);
        OnHideCallback?.Invoke();
        base.ClosePopup();
    }

    /// <summary>Called by an animation clip.</summary>
    public void PlayRatedFxs() => OnShouldPlayFxs?.Invoke();
}
