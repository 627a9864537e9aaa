namespace Modules.Platform;

public static class AndroidScreenOrientationUtility
{
    /// <summary>Whether the player has enabled auto-rotation in the device's settings.</summary>
    public static bool AllowAutoRotation => new DeviceClass("android.provider.Settings$System").Call("getInt", ["accelerometer_rotation"]) is 1;
}
