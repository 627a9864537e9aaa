using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Ads;

public class AdBeforeLevelModel
{
    public const string RewardTypeSheetKey = "Item {0}";
    public const string RewardCountSheetKey = "Items {0} Count";
    public const string CooldownSheetKey = "Cooldown Minutes";
    public const int MaxRewardsCount = 3;

    [TableValue("Key")] string id = "";
    int cooldownMinutes;
    List<RewardData> rewards = [];

    public string Id => id;
    public int CooldownMinutes => cooldownMinutes;
    public List<RewardData> Rewards => rewards;

    public void SetRemoteData(SheetRow row)
    {
        row.Fill(this);
        _ = int.TryParse(row.GetString(CooldownSheetKey), CultureInfo.InvariantCulture, out cooldownMinutes);
        rewards = [];
        for (int i = 1; i <= MaxRewardsCount; i++)
        {
            string count = string.Format(RewardCountSheetKey, i);
            if (row.Has(count) && row.GetReward(string.Format(RewardTypeSheetKey, i), count) is { } reward)
                rewards.Add(reward);
        }
    }
}
