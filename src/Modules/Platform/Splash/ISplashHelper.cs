using System.Numerics;
using Brakkel.Engine;

namespace Modules.Platform;

/// The picture that the device shows while the program starts: who shows it again at the same size hides the change.
public interface ISplashHelper
{
    /// In pixels of the screen; known once it is loaded.
    Vector2 SplashSize { get; }

    /// Null where there is no such picture.
    Texture? LoadSplash();

    void UnloadSplash(Texture? texture);
}
