using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>Determines what the button for a rewarded video offers to a player of a given level.</summary>
public sealed class AdsRewardedVideoPlacementsController(IReadOnlyDictionary<string, AbTestRvSettings> remoteRewardsSettings)
{
    public static AbTestRvSettings DefaultRewardSettings => new();

    /// <summary>Returns the settings of a placement for a level. Levels count from 1.</summary>
    public RewardedVideoPlacementSettings GetPlacementSettings(string placement, int level)
    {
        IsValidPlacement(placement);
        if (level <= 0)
            throw new ArgumentException("Not valid level for " + placement);
        var settings = remoteRewardsSettings[placement];
        return new() { showAdsState = StateAt(level - 1, settings.RewardedMain, settings.RewardedLoop), reward = settings.RewardValue };
    }

    /// <summary>Returns true for a known placement and throws for any other.</summary>
    public bool IsValidPlacement(string placement) =>
        remoteRewardsSettings.ContainsKey(placement) ? true : throw new ArgumentException($"Placement {placement} is not valid");

    static RewardedVideoShowingAdsState StateAt(int index, RewardedVideoShowingAdsState[] main, RewardedVideoShowingAdsState[] loop) =>
        index < main.Length ? main[index]
        : loop.Length == 0 ? RewardedVideoShowingAdsState.None
        : loop[(index - main.Length) % loop.Length];
}
