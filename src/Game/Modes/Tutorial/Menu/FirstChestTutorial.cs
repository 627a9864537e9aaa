using Brakkel.UI;
using R3;

namespace Brakkel.Modes;

/// The player opens the chest that he has won.
public sealed class FirstChestTutorial : TutorialPartBase
{
    const float SlotDelay = 0.1f;

    UiViewMainMenuPagePresenter locationsPresenter = null!;
    UiViewsActivatedChestInfoPresenter activatedChestInfoPresenter = null!;
    UiViewsChestRewardPresenter chestRewardPresenter = null!;
    UiViewsMainMenuButtonsBarPresenter barPresenter = null!;
    bool alreadyClickedOnChest;

    protected override void OnInit()
    {
        locationsPresenter = uiManagerService.GetPresenter<UiViewMainMenuPagePresenter>();
        activatedChestInfoPresenter = uiManagerService.GetPresenter<UiViewsActivatedChestInfoPresenter>();
        chestRewardPresenter = uiManagerService.GetPresenter<UiViewsChestRewardPresenter>();
        barPresenter = uiManagerService.GetPresenter<UiViewsMainMenuButtonsBarPresenter>();
    }

    protected override void DoActivate()
    {
        alreadyClickedOnChest = false;
        locationsPresenter.OnShow.Subscribe(_ => OnMenuShown()).AddTo(Disposables);
        activatedChestInfoPresenter.OnShow.Subscribe(_ =>
        {
            alreadyClickedOnChest = true;
            // It takes its time to open: the player may do something else meanwhile.
            Unlock();
        }).AddTo(Disposables);
        chestRewardPresenter.OnShow.Subscribe(_ => FinishStep()).AddTo(Disposables);
    }

    void OnMenuShown()
    {
        TellStart();
        locationsPresenter.Lock(false);
        barPresenter.Lock(false);
        if (alreadyClickedOnChest)
            FinishStep();
        else
            DelayedRxCall(SlotDelay, PointAtChest);
    }

    /// It may have been opened before the program was last ended.
    void PointAtChest()
    {
        var map = (UiViewsMainMenuLocations)locationsPresenter.GetView(MainMenuPageType.Location);
        if (map.CollectionChestSlotItems.GetItems() is [var slot, ..] && !LockOn(slot.ButtonOpen, slot.SceneObject, slot.Transform))
            FinishStep();
    }
}
