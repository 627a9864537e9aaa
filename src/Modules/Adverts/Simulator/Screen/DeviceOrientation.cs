namespace Modules.Adverts;

/// How a device is held.
public enum DeviceOrientation { Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight }
