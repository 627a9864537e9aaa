namespace Modules.Adverts;

/// <summary>How a device is held.</summary>
public enum DeviceOrientation { Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight }
