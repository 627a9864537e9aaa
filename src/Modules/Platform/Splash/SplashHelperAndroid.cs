using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Finds the splash image in the installed program, next to the content folder.</summary>
public sealed class SplashHelperAndroid : ISplashHelper
{
    const string GetMetaDataMethodName = "UtilitiesGetMetaDataInt", SplashMetaDataKey = "splash-mode", SplashFile = "splash.png";

    public Vector2 SplashSize { get; private set; }

    /// <summary>Loads the image and determines its size. If there is no image, returns null and leaves the size unchanged.</summary>
    public Texture? LoadSplash()
    {
        string file = Path.Combine(Path.GetDirectoryName(ContentFiles.Root)!, "res", "drawable", SplashFile);
        if (!File.Exists(file) || PixelFiles.Read(file) is not { } texture)
            return null;
        int mode = ZqAndroidJavaSingletone<Utilities>.CallStatic<int>(GetMetaDataMethodName, SplashMetaDataKey);
        SplashSize = SplashHelperUtility.CalculateSplashSize(new(texture.Width, texture.Height), mode);
        return texture;
    }

    /// <summary>Does nothing, so each loaded image stays in memory until the program ends.</summary>
    public void UnloadSplash(Texture? texture) { }
}
