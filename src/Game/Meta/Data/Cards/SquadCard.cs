using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// The card that puts a squad of heroes on the field.
public class SquadCard : BaseCard
{
    int unitsCount;
    Sprite? smallIcon;
    bool isDropOnlyIfObtained;
    bool isLevelLocked;
    int dropAfterLevel;
    int locationUnlock;
    string counterFaction = "";

    public int UnitsCount => unitsCount;
    public Sprite? SmallIcon => smallIcon;
    public bool IsDropOnlyIfObtained => isDropOnlyIfObtained;
    public int LocationUnlock => locationUnlock;
    public string CounterFaction => counterFaction;

    public static List<string> AllFactions => DataHub.Instance.FactionsData.AllIds;

    public void SetId(string value) => id = value;

    /// Up to this level the card does not drop; 0 sets no limit.
    public void SetDropAfterLevel(int level) => (isLevelLocked, dropAfterLevel) = (level > 0, level);

    public bool CheckDropConditions(ICardsDataService cards, IPlayer player) =>
        (!isLevelLocked || DataHub.Instance.Chapter.GetAbsoluteLevel(player.CurrentChapter, player.CurrentLevel) > dropAfterLevel)
        && (!isDropOnlyIfObtained || cards.HasCard(id));

    /// Its looks, without its id and its rules.
    public SquadCard Clone() => new()
    {
        smallIcon = smallIcon,
        unitsCount = unitsCount,
        counterFaction = counterFaction,
        rarity = rarity,
        description = description,
        icon = icon,
        name = name,
        rewardIcon = rewardIcon,
    };

    public void SetRemoteData(SheetRow row)
    {
        rarity = Enum.Parse<CardRarity>(row.GetString(SquadsData.RarityKey));
        unitsCount = row.GetInt(SquadsData.HeroesCountKey);
        counterFaction = row.GetString(SquadsData.FactionKey);
        locationUnlock = row.GetInt(SquadsData.LocationUnlockKey);
        isDropOnlyIfObtained = SheetDataHelper.IntStringAsBool(row.GetString(SquadsData.DropOnlyIfObtainedKey));
        SetDropAfterLevel(row.GetInt(SquadsData.DropAfterLevelKey));
    }
}
