using System.Numerics;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>The size and position of a simulated banner, and the device that is simulated.</summary>
public class CustomBannerSettings : AdModuleSettings
{
    const int UsualDpi = 463;

    public BannerSizeType sizeType;
    public BannerPosition position = BannerPosition.Bottom;
    public Vector2 customBannerSize;
    public bool useNotchArea = true;
    public float notchAreaSize = 63;
    public bool useHomeButtonArea = true;
    public float homeButtonAreaSize = 44;
    public DeviceDPI currentDeviceDPI = DeviceDPI.IphoneX;
    [DeviceDpi(DeviceDPI.Custom)] public int customDeviceDPI;

    public override AdModule ModuleType => AdModule.Banner;
    public float NotchAreaSize => useNotchArea ? notchAreaSize : 0;
    public float HomeButtonAreaSize => useHomeButtonArea ? homeButtonAreaSize : 0;
    public int CurrentDeviceDPI => currentDeviceDPI is not (DeviceDPI.None or DeviceDPI.Custom) ? (int)currentDeviceDPI : customDeviceDPI != 0 ? customDeviceDPI : UsualDpi;
}
