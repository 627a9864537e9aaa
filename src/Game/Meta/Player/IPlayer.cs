using Brakkel.Battle.Levels;
using Brakkel.Engine;
using R3;

namespace Brakkel.Meta;

/// The player's progress, for all who watch it. Whatever is set here is set in the record too.
public interface IPlayer
{
    Observable<Unit> OnUpdateModel { get; }
    PlayerVo DataVo { get; }
    LiveValue<string> Name { get; }
    LiveValue<int> CurrencySoft { get; }
    LiveValue<int> CurrencyHard { get; }
    LiveValue<int> CurrencyTickets { get; }
    LiveValue<int> CurrencyEventTickets { get; }
    LiveValue<int> CurrencyEventCups { get; }
    LiveValue<int> CurrencyBattlePassMedals { get; }
    int CurrentRoom { get; }
    int CurrentLevel { get; }
    int CurrentChapter { get; }
    /// -1 until the last chapter is done.
    int CompletedGameChapter { get; }
    /// These two last only as long as the program.
    int CompletedLevel { get; set; }
    int CompletedChapter { get; set; }
    int CurrentTutorialStep { get; }
    /// Where the next endless battle is.
    Location? RequestedLocation { get; set; }
    string? RequesterTheme { get; set; }

    void SetLoadedData(PlayerVo data);
    void SetName(string name);
    void SetCurrencySoft(int value);
    void SetCurrencyHard(int value);
    void SetCurrencyTickets(int value);
    void SetCurrencyEventTickets(int value);
    void SetCurrencyEventCups(int value);
    void SetCurrentRoom(int value);
    void SetCurrentLevel(int value);
    void SetCurrentChapter(int value);
    void SetCurrentTutorialStep(int value);
    void SetCompletedGameChapter(int value);
    void SetCurrencyBattlePassMedals(int value);
    DateTime InstallTime { get; }
    int SessionCount { get; }
}
