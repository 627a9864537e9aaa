namespace Modules.Platform;

public enum PlatformSplashOrientation { Universal, Portrait, Landscape }
