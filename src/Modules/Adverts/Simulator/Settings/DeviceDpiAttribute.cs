namespace Modules.Adverts;

/// <summary>Marks a setting that is used only with one choice of the device's resolution.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DeviceDpiAttribute(DeviceDPI dpiType) : Attribute
{
    public DeviceDPI DpiType => dpiType;
}
