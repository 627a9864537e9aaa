using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// Tells what of the world is on screen, and points to what is not.
public interface IIndicatorService
{
    /// The position is in pixels from the lower left; its z is the distance, below 0 behind the camera.
    bool IsTargetOnScreen(Transform target, out Vector3 screenPosition);
    void AddTarget(Transform target);
    void RemoveTarget(Transform target);
}
