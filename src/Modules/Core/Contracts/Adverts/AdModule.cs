namespace Modules.General.Abstraction;

/// The forms that an advert comes in.
[Flags]
public enum AdModule { None, RewardedVideo, Interstitial, Banner = 4 }
