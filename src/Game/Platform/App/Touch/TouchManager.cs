using System.Numerics;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.Injection;
using R3;

namespace Brakkel.Platform;

/// Tells the game where it is touched, in every frame of a touch, and what of the interface lies there.
public sealed class TouchManager(IEventsService eventsService) : IInitializable, IDisposable
{
    IDisposable? subscription;

    public void Initialize() => subscription = Streams.EveryFrame.Subscribe(_ =>
    {
        if (Input.TouchCount > 0)
            eventsService.InputEvents.AnyTouch(Input.Touches[0].Position);
    });

    public bool IsSceneObjectTouched(Vector2 touchPosition, SceneObject targetObject) => GetAllTouchedObjects(touchPosition).Contains(targetObject);

    /// Front first.
    public List<SceneObject> GetAllTouchedObjects(Vector2 touchPosition)
    {
        List<SceneObject> found = [];
        Canvases.FindAt(touchPosition, found);
        return found;
    }

    public void Dispose() => subscription?.Dispose();
}
