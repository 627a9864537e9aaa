using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

/// Finds the picture in the installed program, beside the content.
public sealed class SplashHelperAndroid : ISplashHelper
{
    const string GetMetaDataMethodName = "UtilitiesGetMetaDataInt", SplashMetaDataKey = "splash-mode", SplashFile = "splash.png";

    public Vector2 SplashSize { get; private set; }

    /// The size stays as it was where there is no picture.
    public Texture? LoadSplash()
    {
        string file = Path.Combine(Path.GetDirectoryName(ContentFiles.Root)!, "res", "drawable", SplashFile);
        if (!File.Exists(file) || PixelFiles.Read(file) is not { } texture)
            return null;
        int mode = ZqAndroidJavaSingletone<Utilities>.CallStatic<int>(GetMetaDataMethodName, SplashMetaDataKey);
        SplashSize = SplashHelperUtility.CalculateSplashSize(new(texture.Width, texture.Height), mode);
        return texture;
    }

    /// The start needs it once; it goes with its last user.
    public void UnloadSplash(Texture? texture) { }
}
