using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

/// For platforms without such a picture: nobody there may ask for it.
public sealed class SplashHelperDummy : ISplashHelper
{
    public Vector2 SplashSize => throw new NotImplementedException();
    public Texture? LoadSplash() => throw new NotImplementedException();
    public void UnloadSplash(Texture? texture) => throw new NotImplementedException();
}
