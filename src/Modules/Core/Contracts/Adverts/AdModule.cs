namespace Modules.General.Abstraction;

/// <summary>The types of adverts.</summary>
[Flags]
public enum AdModule { None, RewardedVideo, Interstitial, Banner = 4 }
