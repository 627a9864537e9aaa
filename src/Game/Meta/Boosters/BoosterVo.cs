namespace Brakkel.Meta;

/// How many boosters of a kind the player has.
public class BoosterVo(string boosterId, int countBoosters)
{
    public string BoosterId { get; } = boosterId;
    public int CountBoosters { get; set; } = countBoosters;
}
