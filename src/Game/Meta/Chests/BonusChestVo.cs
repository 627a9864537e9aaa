namespace Brakkel.Meta;

/// Whether the player has shortened enough chests for today.
public class BonusChestVo
{
    public bool IsLimitReached;
    public DateTime LimitReachedTime;
}
