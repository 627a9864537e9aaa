namespace Modules.Adverts;

/// Counts only for one choice of the device's resolution.
[AttributeUsage(AttributeTargets.Field)]
public sealed class DeviceDpiAttribute(DeviceDPI dpiType) : Attribute
{
    public DeviceDPI DpiType => dpiType;
}
