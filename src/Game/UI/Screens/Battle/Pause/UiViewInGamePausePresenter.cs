using Brakkel.Battle.Effects;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Modes;
using Brakkel.Platform;
using R3;

namespace Brakkel.UI;

/// What the squad has learned in this battle, the settings, and the way out. Whoever closes it plays on at once.
public sealed class UiViewInGamePausePresenter(
    IStateChangeController stateChangeController,
    IPlayer player,
    SquadBuffService squadBuffService,
    IQualitySettingsController qualityController,
    IPopupWindowController popupWindowController,
    PvPService pvpService,
    LevelAnalytics analytics,
    UiSchemeInGame uiSchemeInGame) : UiPresenter<UiViewInGamePause>, IBackButtonHandler
{
    const float DelayHideSeconds = 0.2f;
    const int AboveLessons = 950;
    const string PvPLeaveBattleTitleKey = "PvP_LeaveBattleTitle", PvPLeaveBattleDescriptionKey = "PvP_LeaveBattleDescription";

    readonly UiSoundSettingsHelper settingsHelper = new();

    public override void Initialize()
    {
        base.Initialize();
        uiSchemeInGame.AddPresenter<UiViewInGamePausePresenter>();
        View.EnableButtonEffects();
        // Above the cards that a lesson has lifted, and its hand.
        View.SceneObject.Add(new Canvas { OverridesSorting = true, SortingOrder = AboveLessons });
        View.QualityToggle.EnableToggle();
        View.QualityToggle.OnToggle += qualityController.SetQualityAndSave;
        settingsHelper.Initialize(ServicesHub.Instance.SoundService, View.ButtonMusic, View.ButtonSound, Disposables);
        View.ButtonClose.Clicked.Subscribe(_ => Close()).AddTo(Disposables);
        View.ButtonHome.Clicked.Subscribe(_ => AskToLeave()).AddTo(Disposables);
        _signalBus.GetStream<SignalButtonClick>().Where(_ => IsShow()).Subscribe(ShowToolTip).AddTo(Disposables);
        View.Hide();
    }

    public override void Show()
    {
        base.Show();
        View.Transform.SetAsLastSibling();
        View.QualityToggle.SetToggleNoEvents(player.DataVo.Quality);
        settingsHelper.RefreshToggleButtons();
        ListFactions();
        ListSquadBuffs();
        View.FadeIn();
        UiSounds.Play("popup_appear");
    }

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }

    void ListSquadBuffs()
    {
        View.UiViewSquadBuff.Clear();
        foreach (var buff in squadBuffService.GetAppliedSquadBuffs())
        {
            var (item, level) = (View.UiViewSquadBuff.AddItem(), buff.SquadBuffBase);
            item.SetSquadBuffId(buff.SquadBuffId);
            item.SetSquadBuffLevelProgress(level.Level, buff.MaxCountSquadBuff);
            item.SetIcon(level.Icon);
            item.HeroSquadBuffInfo.Text = squadBuffService.GetBuffDescription(buff.SquadBuffId, level) + squadBuffService.GetFormattedUpgradeString(buff.SquadBuffData, level).TrimEnd();
        }
    }

    void ListFactions()
    {
        View.Factions.Clear();
        foreach (var faction in DataHub.Instance.FactionsData.Factions)
        {
            var item = View.Factions.AddItem();
            item.Icon.Sprite = faction.Icon;
            item.Text.Text = $"+{ServicesHub.Instance.HeroesGroupService.GetEnemyFactionDamageBonus(faction.Id):0}%";
        }
    }

    /// A press on a patch opens its bubble or shuts it; one anywhere else shuts them all.
    void ShowToolTip(SignalButtonClick click)
    {
        foreach (var item in View.UiViewSquadBuff.GetItems())
            if (item.ShowToolTipButton.Transform == click.RectTransform)
                item.ChangeToolTipState();
            else
                item.HideToolTip();
    }

    void AskToLeave()
    {
        int kills = pvpService.PlayerKillCountInLevel;
        if (pvpService.IsDuelActive && kills > 0)
            popupWindowController.ShowPopupsConfirm(Translate(PvPLeaveBattleTitleKey), Translate(PvPLeaveBattleDescriptionKey, kills), Leave, null);
        else
            Leave();
    }

    void Leave() => Close(() =>
    {
        analytics.ExitLevel();
        stateChangeController.SetState(EGameState.InMenu);
    });

    void Close(Action? complete = null)
    {
        if (!View.TakeAnswer())
            return;
        _signalBus.Fire(new SignalGamePause(IsPause: false, ShowPauseMenu: true));
        UiSounds.Play("popup_disappear");
        View.FadeOut(DelayHideSeconds, () =>
        {
            Hide();
            complete?.Invoke();
        });
    }
}
