namespace Brakkel.Meta;

/// <summary>Whether the player has used up the adverts that shorten the waiting time of chests, and since when.</summary>
public class BonusChestVo
{
    public bool IsLimitReached;
    public DateTime LimitReachedTime;
}
