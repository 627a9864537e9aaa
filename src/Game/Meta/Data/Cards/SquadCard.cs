using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// The card that puts a squad of heroes on the field.
public class SquadCard : BaseCard
{
    [TableValue(SquadsData.HeroesCountKey), AtLeast(1)] int unitsCount;
    Sprite? smallIcon;
    [TableValue(SquadsData.DropOnlyIfObtainedKey)] bool isDropOnlyIfObtained;
    bool isLevelLocked;
    int dropAfterLevel;
    [TableValue(SquadsData.LocationUnlockKey)] int locationUnlock;
    [TableValue(SquadsData.FactionKey), Names(Named.Faction)] string counterFaction = "";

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
        (!isLevelLocked || player.AbsoluteLevel() > dropAfterLevel)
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
        row.Fill(this);
        rarity = row.GetEnum<CardRarity>(SquadsData.RarityKey);
        SetDropAfterLevel(row.GetCount(SquadsData.DropAfterLevelKey));
    }
}
