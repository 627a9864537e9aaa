using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Ads;

public class AdBeforeLevelModel
{
    public const string RewardTypeSheetKey = "Item {0}";
    public const string RewardCountSheetKey = "Items {0} Count";
    public const string CooldownSheetKey = "Cooldown Minutes";
    public const int MaxRewardsCount = 3;

    string id = "";
    int cooldownMinutes;
    List<RewardData> rewards = [];

    public string Id => id;
    public int CooldownMinutes => cooldownMinutes;
    public List<RewardData> Rewards => rewards;

    public void SetRemoteData(SheetRow row)
    {
        id = row.Key;
        _ = int.TryParse(row.GetString(CooldownSheetKey), CultureInfo.InvariantCulture, out cooldownMinutes);
        rewards = [];
        for (int i = 1; i <= MaxRewardsCount; i++)
        {
            string count = row.GetString(string.Format(RewardCountSheetKey, i)), item = row.GetString(string.Format(RewardTypeSheetKey, i));
            if (count.Length > 0 && item.Length > 0 && RewardData.Create(item, int.Parse(count, CultureInfo.InvariantCulture)) is { } reward)
                rewards.Add(reward);
        }
    }
}
