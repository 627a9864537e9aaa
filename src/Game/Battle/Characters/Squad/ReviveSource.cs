namespace Brakkel.Battle.Characters;

public enum ReviveSource { Hard, RewardedAd }
