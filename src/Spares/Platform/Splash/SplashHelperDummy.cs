using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>For platforms without a splash image. All members throw, because they must not be used there.</summary>
public sealed class SplashHelperDummy : ISplashHelper
{
    public Vector2 SplashSize => throw new NotImplementedException();
    public Texture? LoadSplash() => throw new NotImplementedException();
    public void UnloadSplash(Texture? texture) => throw new NotImplementedException();
}
