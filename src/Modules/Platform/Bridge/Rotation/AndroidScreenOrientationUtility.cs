namespace Modules.Platform;

public static class AndroidScreenOrientationUtility
{
    /// The player's own setting of his device.
    public static bool AllowAutoRotation => new DeviceClass("android.provider.Settings$System").Call("getInt", ["accelerometer_rotation"]) is 1;
}
