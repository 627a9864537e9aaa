namespace Brakkel.Ads;

public enum BannerPosition { Top, Bottom, TopLeft, TopRight, BottomLeft, BottomRight }
