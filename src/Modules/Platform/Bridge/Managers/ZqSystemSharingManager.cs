using Brakkel.Engine;

namespace Modules.Platform;

/// Hands a text, a picture and a link to the device's other programs, where it offers that. This one does not.
public static class ZqSystemSharingManager
{
    public static void Share(string text, string imagePath, string link) { }
    public static void Share(string text, Sprite texture, string link) { }
    public static void Share(string text, byte[] imageBytes, int width, int height, string link) { }
}
