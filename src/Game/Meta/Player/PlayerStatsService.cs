using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.Injection;
using R3;

namespace Brakkel.Meta;

/// <summary>
/// Records how every level ended and which chests were opened. Farm, event and endless battles count for the first campaign level of the player's chapter.
/// </summary>
public sealed class PlayerStatsService(SignalBus signalBus, IPlayer player, IEventsService events) : ISetLoadedData, IReset, IBattleListener, IDisposable
{
    IDisposable? subscription;

    public void Listen() =>
        subscription = events.LevelEvents.LevelFinished.Subscribe(finished => SaveSessionResult(
            DataHub.Instance.Chapter.GetAbsoluteLevel(player.CurrentChapter, finished.CurrentLevelData.LevelNumber),
            finished.IsWin ? PlayerLevelCompletedType.Win : PlayerLevelCompletedType.Lose));

    public PlayerStatsVo PlayerStatsVo { get; set; } = new();

    public void Dispose() => subscription?.Dispose();

    public void SaveSessionResult(int absoluteLevel, PlayerLevelCompletedType type)
    {
        var level = Find(absoluteLevel);
        if (level is null)
            PlayerStatsVo.PlayerCompletedLevelVos.Add(level = new() { AbsoluteLevelNumber = absoluteLevel });
        level.sessionResultVos.Add(new() { LevelCompletedType = type, SessionEndTime = Clock.Now });
        signalBus.Fire<SignalSaveGame>();
    }

    public int GetCountSessionByTypeAndAbsoluteLevel(int absoluteLevel, PlayerLevelCompletedType type) =>
        Find(absoluteLevel)?.sessionResultVos.Count(s => s.LevelCompletedType == type) ?? 0;

    PlayerCompletedLevelVo? Find(int absoluteLevel) => PlayerStatsVo.PlayerCompletedLevelVos.Find(l => l.AbsoluteLevelNumber == absoluteLevel);

    /// <summary>Records an opened chest. The caller must save.</summary>
    public void SaveTookChest(ChestRarity rarity) => PlayerStatsVo.ChestTookVos.Add(new() { ChestRarity = rarity });

    public int GetCountChestsByRarity(ChestRarity rarity) => PlayerStatsVo.ChestTookVos.Count(c => c.ChestRarity == rarity);

    public void SetLoadedData(GameDataVo gameData, bool useDefaultData) => PlayerStatsVo = gameData.PlayerStatsVo ??= new();
    public void Collect(GameDataVo gameData) => gameData.PlayerStatsVo = PlayerStatsVo;
    public void Reset() => PlayerStatsVo = new();
}
