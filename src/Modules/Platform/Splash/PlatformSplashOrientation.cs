namespace Brakkel.Platform;

public enum PlatformSplashOrientation { Universal, Portrait, Landscape }
