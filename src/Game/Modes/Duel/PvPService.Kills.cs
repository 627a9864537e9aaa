using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using R3;

namespace Brakkel.Modes;

/// <summary>The scores of both sides. The player's kills are added to the score when the level has been won or the duel ends.</summary>
public sealed partial class PvPService
{
    int playerKillCountInLevel;
    /// <summary>Whether the kills in the current level have already been added to the score.</summary>
    bool isLevelCounted;

    /// <summary>The scores before the current level.</summary>
    public int PlayerKillCountOnLevelStart, BotKillCountOnLevelStart;

    public int PlayerKillCountInLevel
    {
        get => playerKillCountInLevel;
        private set => onPlayerKillCountInLevelChanged.OnNext(playerKillCountInLevel = value);
    }

    public int PlayerKillCount
    {
        get => PvPVo.PlayerKillCount;
        private set => onPlayerKillCountChanged.OnNext(PvPVo.PlayerKillCount = value);
    }

    public int BotKillCount
    {
        get => PvPVo.BotKillCount;
        private set => onBotKillCountChanged.OnNext(PvPVo.BotKillCount = value);
    }

    bool IsDuelLevel => IsDuelActive && levelService.CurrentLevelData is { LevelType: LevelType.Campaign };

    void ListenInBattle()
    {
        events.CharacterEvents.CharacterDied.Subscribe(CountKill).AddTo(disposables);
        events.LevelEvents.LevelFinished.Subscribe(FinishLevel).AddTo(disposables);
        events.LevelEvents.LevelStarted.Subscribe(_ => StartLevel()).AddTo(disposables);
        events.LevelEvents.RoomFinished.Where(_ => IsDuelLevel).Subscribe(_ => PvPVo.PlayerRoomsComplete++).AddTo(disposables);
        stateChangeController.OnExitState.Where(static state => state == EGameState.InGame).Subscribe(_ => PlayerKillCountInLevel = 0).AddTo(disposables);
    }

    void StartLevel()
    {
        isLevelCounted = false;
        if (IsDuelLevel)
            (PlayerKillCountOnLevelStart, BotKillCountOnLevelStart) = (PlayerKillCount, BotKillCount);
    }

    void CountKill(ICharacterManager dead)
    {
        if (dead.CharacterInfo is EnemyInfo enemy && IsPvPGameModeActive && IsDuelLevel && !PvPData.Settings.IgnoredMobs.Contains(enemy.Id))
            PlayerKillCountInLevel++;
    }

    void FinishLevel(LevelCompleteData data)
    {
        if (!IsDuelActive || data.CurrentLevelData.LevelType != LevelType.Campaign)
            return;
        if (data.IsWin)
            CountLevel();
        PvPVo.PlayerJourneysComplete++;
    }

    void CountLevel()
    {
        if (isLevelCounted)
            return;
        isLevelCounted = true;
        PlayerKillCount += PlayerKillCountInLevel;
    }

    /// <summary>Adds kills to the opponent's score.</summary>
    public void IncrementBotKillCount(int delta)
    {
        if (delta != 0 && IsPvPGameModeActive && IsDuelActive)
            BotKillCount += delta;
    }
}
