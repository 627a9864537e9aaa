using System.Runtime.InteropServices;
using Brakkel.Engine;
using Raylib_cs;

namespace Brakkel.Desktop;

/// <summary>The game's picture in the window's title, in the taskbar and in the list of open windows.</summary>
static class WindowIcon
{
    /// <summary>In pixels. The system takes the nearest size for each place.</summary>
    static readonly int[] widths = [16, 24, 32, 48, 64, 128, 256];

    /// <summary>Draws the icon on another thread, and shows it in the next frame after that.</summary>
    public static async Task Show()
    {
        // On macOS, windows have no icons, and raylib would report an error.
        if (!OperatingSystem.IsMacOS())
            Use(await Task.Run(static () => PixelFiles.Draw("Art/icon/brakkel", widths)));
    }

    static unsafe void Use(byte[][] drawings)
    {
        var icons = new Raylib_cs.Image[widths.Length];
        for (int i = 0; i < icons.Length; i++)
            icons[i] = new()
            {
                Data = (void*)Marshal.UnsafeAddrOfPinnedArrayElement(drawings[i], 0),
                Width = widths[i],
                Height = widths[i],
                Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            };
        fixed (Raylib_cs.Image* first = icons)
            Raylib.SetWindowIcons(first, icons.Length);
    }
}
