namespace Modules.General.Abstraction;

/// The types of adverts.
[Flags]
public enum AdModule { None, RewardedVideo, Interstitial, Banner = 4 }
