namespace Brakkel.Meta;

/// <summary>Which reward each tap reveals. Taps and rewards count from 1.</summary>
public class LotteryTapRewardData
{
    int[] tapCountToRewardSlotNumber = [];

    public void SetSequence(int tap1, int tap2, int tap3) => tapCountToRewardSlotNumber = [tap1, tap2, tap3];

    public int GetRewardIndexByTapNumber(int tap) => tapCountToRewardSlotNumber[tap - 1] - 1;
}
