using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>One of the splash images that a platform requires, as listed by the authoring tools.</summary>
public sealed class PlatformSplash(string serializedPropertyName, string description, int width, int height, int targetDevice, PlatformSplashOrientation orientation)
{
    /// <summary>Creates the description of an image that may have any size.</summary>
    public PlatformSplash(string serializedPropertyName, string description, int targetDevice, PlatformSplashOrientation orientation)
        : this(serializedPropertyName, description, 0, 0, targetDevice, orientation) { }

    public string Description => description;
    public string SerializedPropertyName => serializedPropertyName;
    /// <summary>In pixels.</summary>
    public int Width => width;
    public int Height => height;
    public PlatformSplashOrientation Orientation => orientation;
    public int TargetDevice => targetDevice;
    public Texture? Texture { get; set; }

    public bool HasFixedSize => width >= 1 && height > 0;

    /// <summary>Returns a text such as "Phone (1080x1920, Portrait)".</summary>
    public override string ToString()
    {
        List<string> details = [];
        if (HasFixedSize)
            details.Add($"{width}x{height}");
        if (orientation != PlatformSplashOrientation.Universal)
            details.Add($"{orientation}");
        return (string.IsNullOrWhiteSpace(description) ? "" : description + " ") + (details.Count == 0 ? "" : $"({string.Join(", ", details)})");
    }
}
