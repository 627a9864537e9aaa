namespace Modules.Adverts;

public enum BannerPosition { Top, Bottom, TopLeft, TopRight, BottomLeft, BottomRight }
