namespace Brakkel.Meta;

/// <summary>The number of boosters of one kind that the player has.</summary>
public class BoosterVo(string boosterId, int countBoosters)
{
    public string BoosterId { get; } = boosterId;
    public int CountBoosters { get; set; } = countBoosters;
}
