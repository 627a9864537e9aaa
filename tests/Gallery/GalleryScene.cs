using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Something to look at, to try and to tune. The gallery finds every scene by itself; a test opens each without a window.
public abstract class GalleryScene
{
    /// "Figures: walk and strike"; scenes are listed in this order.
    public abstract string Name { get; }

    /// Fills the empty scene. What moves, moves by components.
    public abstract void Open();

    /// The moment, in seconds, that shows most; pictures are taken then.
    public virtual float BestMoment => 2;

    /// The game's own view, so near that the picture is a number of units high. A scene without a camera gets this one.
    protected internal static Camera Look(Vector3 at = default, float units = 18, float down = 50)
    {
        const float distance = 75;
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.LocalEulerAngles = new(down, 0, 0);
        camera.Transform.Position = at - camera.Transform.Forward * distance;
        (camera.Near, camera.Far) = (distance - 30, distance + 40);
        camera.FieldOfView = 2 * MathF.Atan(units / 2 / distance) * 180 / MathF.PI;
        return camera;
    }
}
