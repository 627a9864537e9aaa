using Brakkel.Battle.Levels;
using Brakkel.Engine;
using R3;

namespace Brakkel.Meta;

public sealed class Player : IPlayer
{
    /// <summary>The value of `CompletedGameChapter` while the campaign isn't completed.</summary>
    public const int PlayerHasNotCompletedTheGame = -1;

    readonly Subject<Unit> onUpdateModel = new();
    PlayerVo dataVo = new();

    public Observable<Unit> OnUpdateModel => onUpdateModel.AsObservable();
    public PlayerVo DataVo => dataVo;
    public LiveValue<string> Name { get; } = new("");
    public LiveValue<int> CurrencySoft { get; } = new();
    public LiveValue<int> CurrencyHard { get; } = new();
    public LiveValue<int> CurrencyTickets { get; } = new();
    public LiveValue<int> CurrencyEventTickets { get; } = new();
    public LiveValue<int> CurrencyEventCups { get; } = new();
    public LiveValue<int> CurrencyBattlePassMedals { get; } = new();
    public int CurrentRoom => dataVo.CurrentRoom;
    public int CurrentLevel => dataVo.CurrentLevel;
    public int CurrentChapter => dataVo.CurrentChapter;
    public int CompletedGameChapter => dataVo.CompletedGameChapter;
    public int CompletedLevel { get; set; }
    public int CompletedChapter { get; set; }
    public int CurrentTutorialStep => dataVo.CurrentTutorialStep;
    public Location? RequestedLocation { get; set; }
    public string? RequesterTheme { get; set; }
    public DateTime InstallTime => dataVo.InstallTime;
    public int SessionCount => dataVo.SessionCount;

    public void SetLoadedData(PlayerVo data)
    {
        dataVo = data;
        Name.Value = data.Name ?? "";
        CurrencyHard.Value = data.CurrencyHard;
        CurrencySoft.Value = data.CurrencySoft;
        CurrencyTickets.Value = data.CurrencyTickets;
        CurrencyEventTickets.Value = data.CurrencyEventTickets;
        CurrencyEventCups.Value = data.CurrencyEventCups;
        CurrencyBattlePassMedals.Value = data.CurrencyBattlePassMedals;
        data.SessionCount++;
        Tell();
    }

    public void SetName(string name) => Set(Name, dataVo.Name = name);
    public void SetCurrencySoft(int value) => Set(CurrencySoft, dataVo.CurrencySoft = value);
    public void SetCurrencyHard(int value) => Set(CurrencyHard, dataVo.CurrencyHard = value);
    public void SetCurrencyTickets(int value) => Set(CurrencyTickets, dataVo.CurrencyTickets = value);
    public void SetCurrencyEventTickets(int value) => Set(CurrencyEventTickets, dataVo.CurrencyEventTickets = value);
    public void SetCurrencyEventCups(int value) => Set(CurrencyEventCups, dataVo.CurrencyEventCups = value);
    public void SetCurrencyBattlePassMedals(int value) => Set(CurrencyBattlePassMedals, dataVo.CurrencyBattlePassMedals = value);

    void Set<T>(LiveValue<T> watched, T value)
    {
        watched.Value = value;
        Tell();
    }

    public void SetCurrentLevel(int value)
    {
        dataVo.CurrentLevel = value;
        Tell();
    }

    public void SetCurrentRoom(int value) => dataVo.CurrentRoom = value;
    public void SetCurrentChapter(int value) => dataVo.CurrentChapter = value;
    public void SetCurrentTutorialStep(int value) => dataVo.CurrentTutorialStep = value;
    public void SetCompletedGameChapter(int value) => dataVo.CompletedGameChapter = value;

    void Tell() => onUpdateModel.OnNext(Unit.Default);
}
