namespace Modules.Adverts;

/// <summary>The screen resolutions of some devices, in dots per inch.</summary>
public enum DeviceDPI
{
    None,
    Iphone5 = 326,
    Iphone7Plus = 401,
    IphoneX = 463,
    IphoneXr = 324,
    IphoneXsMax = 456,
    SamsungS8 = 568,
    XiaomiRN5 = 403,
    Custom = 465,
}
