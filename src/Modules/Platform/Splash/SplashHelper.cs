using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

public sealed class SplashHelper : ISplashHelper
{
    ISplashHelper? splashHelperImplementor;

    ISplashHelper Implementor => splashHelperImplementor ??= new SplashHelperAndroid();

    public Vector2 SplashSize => Implementor.SplashSize;
    public Texture? LoadSplash() => Implementor.LoadSplash();
    public void UnloadSplash(Texture? texture) => Implementor.UnloadSplash(texture);
}
