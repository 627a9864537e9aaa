using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// Plays effects by their id. They come from a pool and go back to it: by themselves, when they are stopped, or with their room.
public interface IVfxService
{
    /// Places are the world's, but for the local ones. Null where nothing is played. With `play` off it ends the effects of
    /// this id that hang directly on the parent: all of them, or the first.
    SceneObject? PlayVFX(string? id, Transform? parent, Vector3? position = null, Quaternion? rotation = null, float? duration = null,
        bool play = true, bool checkAll = false, Vector3? localPosition = null, Vector3? localScale = null);

    /// Ends all effects of this id on the parent.
    SceneObject? StopVfx(string? id, Transform? parent);

    void Deactivate(SceneObject? vfxObject);
}
