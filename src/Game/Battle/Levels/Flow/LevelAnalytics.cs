using System.Globalization;
using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Events;
using Brakkel.Meta;
using Brakkel.Modes;
using Modules.Analytics;

namespace Brakkel.Battle.Levels;

/// <summary>Reports the start and end of levels and rooms to the analytics. Each type of level has its own events.</summary>
public sealed class LevelAnalytics(IPlayer player, ICardsDataService cardsDataService, HeroGroupPowerService heroGroupPowerService,
    IEventModeDataService eventModeDataService, IFarmDataService farmDataService, ILevelService levels, IEventsService events)
{
    int Level => levels.GetAbsoluteLevelForChapterForAnalytics(player.CurrentChapter, player.CurrentLevel);

    public void StartLevel(CurrentLevelData level)
    {
        switch (level.LevelType)
        {
            case LevelType.Event: SendEvent(CustomEventName.EventLevelStarted); break;
            case LevelType.Farm: Send(CustomEventName.FarmMissionStarted, (CustomEventParamsName.FarmMissionId, farmDataService.SelectedDifficulty)); break;
            case LevelType.Campaign:
                Send(CommonEventData.Create(CommonEventType.LevelStart, Level, 0));
                Send(CustomEventName.PlayerBuild, (CustomEventParamsName.CardsInDeck, cardsDataService.GetDeckAnalyticsJson()), (CustomEventParamsName.PlayerPower, heroGroupPowerService.GetGroupPower()), (CustomEventParamsName.LevelNumber, Level));
                break;
        }
    }

    public void StartRoom(CurrentLevelData level)
    {
        if (level.LevelType == LevelType.Farm)
            SendFarmRoom(CustomEventName.FarmRoomStarted, level);
        else if (level.LevelType == LevelType.Campaign)
            Send(CommonEventData.Create(CommonEventType.SubLevelStart, Level, level.RoomIndex));
    }

    public void CompleteRoom(CurrentLevelData level)
    {
        if (level.LevelType == LevelType.Farm)
            SendFarmRoom(CustomEventName.FarmRoomCompleted, level);
        else if (level.LevelType == LevelType.Campaign)
            Send(CommonEventData.Create(CommonEventType.SubLevelFinish, Level, CommonEvents.LevelResult.Complete, level.RoomIndex));
    }

    public void FinishCampaignLevel(LevelCompleteData data)
    {
        var result = data.IsWin ? CommonEvents.LevelResult.Complete : CommonEvents.LevelResult.Fail;
        if (!data.IsWin)
            Send(CommonEventData.Create(CommonEventType.SubLevelFinish, Level, result, data.CurrentLevelData.RoomIndex));
        Send(CommonEventData.Create(CommonEventType.LevelFinish, Level, result, 0));
    }

    /// <summary>Reports that the player has given up a level of the campaign. Nothing is reported for the very first level.</summary>
    public void ExitLevel()
    {
        if (levels.CurrentLevelData is not { LevelType: LevelType.Campaign } level || player is { CurrentChapter: 0, CurrentLevel: 0 })
            return;
        Send(CommonEventData.Create(CommonEventType.SubLevelFinish, Level, CommonEvents.LevelResult.Exit, level.RoomIndex));
        Send(CommonEventData.Create(CommonEventType.LevelFinish, Level, CommonEvents.LevelResult.Exit, 0));
    }

    public void WinEventLevel() => SendEvent(CustomEventName.EventLevelComplete);

    void SendEvent(string name) => Send(name, (CustomEventParamsName.EventJourneyIndex, eventModeDataService.DataVo.CurrentJourneyIndex), (CustomEventParamsName.EventDifficulty, eventModeDataService.SelectedDifficulty),
        (CustomEventParamsName.EventId, eventModeDataService.GetCurrentEventInfo()?.EventLadderId ?? ""), (CustomEventParamsName.EventActivation, eventModeDataService.GetEventTimesCompleted() + 1));

    void SendFarmRoom(string name, CurrentLevelData level) => Send(name, (CustomEventParamsName.FarmRoomIndex, level.RoomIndex), (CustomEventParamsName.FarmMissionId, farmDataService.SelectedDifficulty));

    void Send(CommonEventData data) => events.AnalyticsEvent.SendCommonEvent(data);

    void Send(string name, params (string Name, IConvertible Value)[] parameters) =>
        events.Tell(name, parameters.ToDictionary(p => p.Name, p => p.Value.ToString(CultureInfo.InvariantCulture)));
}
