using System.Numerics;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.UI;

public sealed class IndicatorServiceImpl(IEventsService eventsService) : IIndicatorService
{
    /// <summary>Reads the window size and the camera each time, because both may have changed since the last call.</summary>
    public bool IsTargetOnScreen(Transform target, out Vector3 screenPosition)
    {
        screenPosition = default;
        if (Camera.Main is not { } mainCamera)
            return false;
        var (screenWidth, screenHeight) = Application.ScreenSize;
        screenPosition = mainCamera.WorldToScreen(target.Position);
        return screenPosition is { X: > 0, Y: > 0, Z: > 0 } && screenPosition.X < screenWidth && screenPosition.Y < screenHeight;
    }

    public void AddTarget(Transform target) => eventsService.IndicatorEvents.Register(target);
    public void RemoveTarget(Transform target) => eventsService.IndicatorEvents.Unregister(target);
}
