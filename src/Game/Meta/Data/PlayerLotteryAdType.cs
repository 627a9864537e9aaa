namespace Brakkel.Meta;

public enum PlayerLotteryAdType { NotWatchAd, WatchedAd, AllType }
