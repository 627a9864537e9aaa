using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.UI;

/// <summary>The bar that shows the mana gathered for the squad's next spell.</summary>
public sealed class ManaBar : Component
{
    [Bound] Image fillImage = null!;
    [Bound(Optional = true)] float fillTime = 1;
    /// <summary>The effect at the end of the filled part, visible while the bar moves.</summary>
    [Bound] RectTransform fillVfx = null!;
    [Bound] SceneObject manaFilledVfx = null!;
    IEventsService eventsService = null!;
    Tween? scaleTween;
    float maxProgress = 1;

    protected override void WhenCreated()
    {
        eventsService = ServicesHub.Instance.EventsService;
        ResetProgress();
    }

    protected override void WhenStarted()
    {
        if (!DataHub.Instance.Ui.IsSkillsPanelEnabled || ServicesHub.Instance.UaService.Gameplay.IsManaDisabled)
        {
            SceneObject.IsActive = false;
            return;
        }
        eventsService.CharacterUltimateEvents.UltimateProgressChanged.Subscribe(Take).AddTo(this);
        eventsService.LevelEvents.LevelStarted.Subscribe(_ => ResetProgress()).AddTo(this);
    }

    void Take(UltimateInfo info)
    {
        if (info.Progress > 0)
            UiSounds.Play("progressbar");
        maxProgress = info.MaxProgress;
        SetProgress(info.Progress, immediately: false);
    }

    public void SetProgress(float progress, bool immediately)
    {
        float share = progress / maxProgress;
        if (share < 1)
            manaFilledVfx.IsActive = false;
        fillVfx.SceneObject.IsActive = true;
        scaleTween?.Kill();
        if (immediately)
            Fill(share);
        else
            scaleTween = Tweens.Float(fillImage.FillAmount, share, fillTime, Fill).InRealTime().Unstoppable().TiedTo(this).WhenCompleted(() =>
            {
                manaFilledVfx.IsActive = share >= 1;
                fillVfx.SceneObject.IsActive = false;
            });
    }

    void Fill(float share)
    {
        fillImage.FillAmount = share;
        (fillVfx.AnchorMin, fillVfx.AnchorMax) = (fillVfx.AnchorMin with { X = share }, fillVfx.AnchorMax with { X = share });
    }

    public void ResetProgress()
    {
        SetProgress(0, immediately: true);
        fillVfx.SceneObject.IsActive = manaFilledVfx.IsActive = false;
    }
}
