namespace Brakkel.Engine;

/// Lets others listen to an object being dragged. On a scroll list they hear of it after the list has moved.
public sealed class DragReports : Component, IDragBegun, IDragged, IDragEnded
{
    public Listeners<PointerEvent> Begun { get; } = new();
    public Listeners<PointerEvent> Dragged { get; } = new();
    public Listeners<PointerEvent> Ended { get; } = new();

    /// Those of an object; they are made when first asked for.
    public static DragReports Of(SceneObject thing) => thing.GetOrAddComponent<DragReports>();

    void IDragBegun.WhenDragBegun(PointerEvent pointer) => Begun.Tell(pointer);
    void IDragged.WhenDragged(PointerEvent pointer) => Dragged.Tell(pointer);
    void IDragEnded.WhenDragEnded(PointerEvent pointer) => Ended.Tell(pointer);
}
