using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Shares a text, a picture and a link with other programs on the device. Does nothing on a desktop, which doesn't offer this.</summary>
public static class ZqSystemSharingManager
{
    public static void Share(string text, string imagePath, string link) { }
    public static void Share(string text, Sprite texture, string link) { }
    public static void Share(string text, byte[] imageBytes, int width, int height, string link) { }
}
