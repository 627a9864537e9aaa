namespace Brakkel.Services.Ads;

public enum BannerPosition { Top, Bottom, TopLeft, TopRight, BottomLeft, BottomRight }
