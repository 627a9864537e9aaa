using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class EventInfo
{
    public int LifeTimeDays = 1;
    public int DaysFromLastToActivate = 1;
    public string EventLadderId = "";
    [Names(Named.Text)] public string EventLocalizationId = "";
    public LocationsData? Location;
    /// <summary>Whether the event only takes place in the first round of the chapter's events.</summary>
    public bool OneTime;
    public Sprite? Icon;
    public Sprite? CustomBannerImage;
    [Names(Named.Faction)] public string faction = "";
    public List<EventLadderStepInfo>? StepsInfos;

    public static List<string> AllEnemyFactions => DataHub.Instance.FactionsData.AllIds;
}
