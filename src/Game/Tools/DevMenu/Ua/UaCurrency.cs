using System.Globalization;
using Brakkel.Ads;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Adverts;
using Modules.DevMenu;
using Modules.General.Abstraction;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaCurrency : IUaCurrency, IWidgetsCreator
{
    readonly Subject<CurrencyVo> onAddCurrency = new();
    readonly Subject<ECurrencyType> onResetCurrency = new();
    readonly Subject<Unit> onShowDebugInfo = new(), onSkipChestTimer = new(), onEnableChestsZeroTimer = new(), onUnlockCards = new();
    readonly Subject<Unit> onSkipFarmTimer = new(), onSkipEventTimer = new(), onSkipEventTicketsTimer = new(), onSkipShopTimer = new();
    readonly Subject<(string, int)> onAddShards = new();
    readonly Subject<string> onAddCard = new(), onAddChest = new(), onStartOffer = new();
    readonly Subject<bool> onChestNamesVisibilityChanged = new(), onAdChestReiceveWithoutAdValueChanged = new(), onForceUpgradeCharacter = new();
    readonly Subject<TimeSpan> onSkipPvPTimer = new();
    bool isShowForceUpgradeButton = true;
    bool isChestsTimersSetToZero, isChestNamesVisible, isAdPlacementChestReceiveWithoutAdEnabled;

    public Observable<CurrencyVo> OnAddCurrency => onAddCurrency.AsObservable();
    public Observable<ECurrencyType> OnResetCurrency => onResetCurrency.AsObservable();
    public Observable<Unit> OnShowDebugInfo => onShowDebugInfo.AsObservable();
    public Observable<Unit> OnSkipChestTimer => onSkipChestTimer.AsObservable();
    public Observable<(string cardId, int count)> OnAddShards => onAddShards.AsObservable();
    public Observable<string> OnAddCard => onAddCard.AsObservable();
    public Observable<bool> OnChestNamesVisibilityChanged => onChestNamesVisibilityChanged.AsObservable();
    public Observable<Unit> OnEnableChestsZeroTimer => onEnableChestsZeroTimer.AsObservable();
    public Observable<Unit> OnUnlockCards => onUnlockCards.AsObservable();
    public Observable<string> OnAddChest => onAddChest.AsObservable();
    public Observable<Unit> OnSkipFarmTimer => onSkipFarmTimer.AsObservable();
    public Observable<Unit> OnSkipEventTimer => onSkipEventTimer.AsObservable();
    public Observable<Unit> OnSkipEventTicketsTimer => onSkipEventTicketsTimer.AsObservable();
    public Observable<Unit> OnSkipShopTimer => onSkipShopTimer.AsObservable();
    public Observable<TimeSpan> OnSkipPvPTimer => onSkipPvPTimer.AsObservable();
    public Observable<bool> OnAdChestReiceveWithoutAdValueChanged => onAdChestReiceveWithoutAdValueChanged.AsObservable();
    public Observable<bool> OnForceUpgradeCharacter => onForceUpgradeCharacter.AsObservable();
    public Observable<string> OnStartOffer => onStartOffer.AsObservable();

    /// <summary>Switching this on also ends the waiting times of the player's present chests.</summary>
    public bool IsChestsTimersSetToZero
    {
        get => isChestsTimersSetToZero;
        set
        {
            isChestsTimersSetToZero = value;
            if (value)
                onEnableChestsZeroTimer.OnNext(Unit.Default);
        }
    }

    public bool IsChestNamesVisible
    {
        get => isChestNamesVisible;
        set => onChestNamesVisibilityChanged.OnNext(isChestNamesVisible = value);
    }

    public bool IsAdPlacementChestReceiveWithoutAdEnabled
    {
        get => isAdPlacementChestReceiveWithoutAdEnabled;
        set => onAdChestReiceveWithoutAdValueChanged.OnNext(isAdPlacementChestReceiveWithoutAdEnabled = value);
    }

    public void AddCurrency(ECurrencyType type, int amount) => onAddCurrency.OnNext(new(type, amount));
    public void ResetCurrency(ECurrencyType type) => onResetCurrency.OnNext(type);
    public void ShowDebugInfo() => onShowDebugInfo.OnNext(Unit.Default);
    public void AddChest(string chestId) => onAddChest.OnNext(chestId);
    public void SkipChestTimer() => onSkipChestTimer.OnNext(Unit.Default);
    public void SkipFarmTimer() => onSkipFarmTimer.OnNext(Unit.Default);
    public void SkipEventTimer() => onSkipEventTimer.OnNext(Unit.Default);
    public void SkipEventTicketsTimer() => onSkipEventTicketsTimer.OnNext(Unit.Default);
    public void SkipShopTimer() => onSkipShopTimer.OnNext(Unit.Default);
    public void SkipPvPTimer(TimeSpan span) => onSkipPvPTimer.OnNext(span);
    public void AddShards(string cardId, int count) => onAddShards.OnNext((cardId, count));
    public void AddCard(string cardId) => onAddCard.OnNext(cardId);
    public void UnlockCards() => onUnlockCards.OnNext(Unit.Default);
    public void ShowForceUpgradeButton(bool isShown) => onForceUpgradeCharacter.OnNext(isShown);
    public void StartOffer(string offerId) => onStartOffer.OnNext(offerId);

    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("ВАЛЮТА");
        string[] large = ["", "50", "500", "1000", "5000"], small = ["", "5", "10", "100", "1000"], both = ["10", "50", "100", "500", "-10", "-50", "-100", "-500"];
        AddMoney("Добавить софты", large, ECurrencyType.Soft, "Сброс софты", canBeZero: true);
        AddMoney("Добавить харды", large, ECurrencyType.Hard, "Сброс харды", canBeZero: true);
        AddMoney("Добавить билетов", small, ECurrencyType.FarmTickets, "Сброс билетов");
        AddMoney("Добавить билетов эвентов", ["10", "100", "1000"], ECurrencyType.EventTickets, "Сброс билетов эвентов");
        AddMoney("Добавить кубков эвентов", both, ECurrencyType.EventCups);
        AddMoney("Добавить  BP медалей", both, ECurrencyType.BattlePassMedals);
        devContent.AddButton("Показать дебаг инфу", ShowDebugInfo);

        devContent.AddHeading("Сундуки");
        devContent.AddChoice("Добавить сундук", ["None", .. DataHub.Instance.Chests.Ids], chest =>
        {
            if (chest != "None")
                AddChest(chest);
        });
        devContent.AddButton("Сброс таймера текущего сундука", SkipChestTimer);
        devContent.AddSwitch("Таймер сундуков в ноль", false, isOn => IsChestsTimersSetToZero = isOn);
        devContent.AddButton("Прокрутить время фарма", SkipFarmTimer);
        devContent.AddButton("Прокрутить время эвента или ожидания", SkipEventTimer);
        devContent.AddButton("Прокрутить время билетов эвента", SkipEventTicketsTimer);
        devContent.AddButton("Прокрутить время обновления магазина", SkipShopTimer);
        int[] minutes = [1, 5, 60, 240, 1440];
        var wait = devContent.AddChoice("Время PvP", ["1 минута", "5 минут", "1 час", "4 часа", "24 часа"], start: 1);
        devContent.AddButton("Прокрутить время PvP", () => SkipPvPTimer(TimeSpan.FromMinutes(minutes[wait.Value])));
        devContent.AddSwitch("Имена наград в меню", false, isOn => IsChestNamesVisible = isOn);
        devContent.AddSwitch("Получать сундук без просмотра рекламы", false, isOn => IsAdPlacementChestReceiveWithoutAdEnabled = isOn);

        devContent.AddHeading("Карточки");
        string[] cards = [.. DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys.Union(DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys).Prepend("")];
        var card = devContent.AddChoice("Осколки", cards);
        var count = devContent.AddChoice("Количество", small);
        devContent.AddButton("Добавить осколков", () =>
        {
            if (card.Value > 0 && count.Value > 0)
                AddShards(cards[card.Value], Number(count));
        });
        DropdownModel added = null!;
        added = devContent.AddChoice("Добавить карту отряда", cards, id =>
        {
            AddCard(id);
            added.Value = 0;
        });
        devContent.AddButton("Разблокировать все карты", UnlockCards);
        devContent.AddButton("RewardVideo", () => RunningGame.Services.Resolve<AdManagerProvider>()
            .ShowAd(AdModule.RewardedVideo, "debug_reward_video", result => Log.Warning($"This is result of watch reward {result}")));
        devContent.AddButton("Show Debugger", ZqMaxManager.ShowMediationDebugger);
        devContent.AddSwitch("Показывать кнопку апгрейда персонажей", isShowForceUpgradeButton, isOn => ShowForceUpgradeButton(isShowForceUpgradeButton = isOn));
        string? selectedOffer = null;
        devContent.AddChoice("Офферы", DataHub.Instance.OfferData.Offers.Select(o => o.Id), id => selectedOffer = id, start: -1);
        devContent.AddButton("Активировать оффер", () =>
        {
            if (selectedOffer is not null)
                StartOffer(selectedOffer);
        });
        TellForceUpgradeWhenReady();

        void AddMoney(string name, string[] amounts, ECurrencyType type, string reset = "", bool canBeZero = false)
        {
            int chosen = 0;
            var amount = devContent.AddChoice(name, amounts, text => chosen = int.Parse(text, CultureInfo.InvariantCulture));
            devContent.AddButton("Начислить", () =>
            {
                if (canBeZero)
                    AddCurrency(type, chosen);
                else if (amounts[amount.Value].Length > 0)
                    AddCurrency(type, Number(amount));
            });
            if (reset.Length > 0)
                devContent.AddButton(reset, () => ResetCurrency(type));
        }
    }

    static int Number(DropdownModel choice) => choice.Options[choice.Value] is { Length: > 0 } text ? int.Parse(text, CultureInfo.InvariantCulture) : 0;

    /// <summary>Waits for the services, because nothing listens before they are ready.</summary>
    void TellForceUpgradeWhenReady()
    {
        var signals = RunningGame.Services.Signals;
        signals.Subscribe<SignalServiceInitialized>(Tell);

        void Tell()
        {
            signals.Unsubscribe<SignalServiceInitialized>(Tell);
            ShowForceUpgradeButton(isShowForceUpgradeButton);
        }
    }
}
