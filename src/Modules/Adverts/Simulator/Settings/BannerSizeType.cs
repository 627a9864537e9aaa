namespace Modules.Adverts;

public enum BannerSizeType { BannerType_320x50, BannerType_300x250, BannerType_728x90, BannerType_160x600, BannerType_Custom }
