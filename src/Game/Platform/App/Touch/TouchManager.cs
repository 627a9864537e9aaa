using System.Numerics;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.Injection;
using R3;

namespace Brakkel.Platform;

/// <summary>Tells the game where the screen is touched, in every frame of a touch, and finds the elements of the interface at a position.</summary>
public sealed class TouchManager(IEventsService eventsService) : IInitializable, IDisposable
{
    IDisposable? subscription;

    public void Initialize() => subscription = Streams.EveryFrame.Subscribe(_ =>
    {
        if (Input.TouchCount > 0)
            eventsService.InputEvents.AnyTouch(Input.Touches[0].Position);
    });

    public bool IsSceneObjectTouched(Vector2 touchPosition, SceneObject targetObject) => GetAllTouchedObjects(touchPosition).Contains(targetObject);

    /// <summary>Returns the objects at a position, with the front one first.</summary>
    public List<SceneObject> GetAllTouchedObjects(Vector2 touchPosition)
    {
        List<SceneObject> found = [];
        Canvases.FindAt(touchPosition, found);
        return found;
    }

    public void Dispose() => subscription?.Dispose();
}
