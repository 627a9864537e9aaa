namespace Brakkel.Engine;

/// <summary>Lets other code listen to what the pointer does to an object.</summary>
public sealed class PointerReports : Component, IPointerEntered, IPointerLeft, IPointerDown, IPointerUp, IPointerClicked
{
    public Listeners<PointerEvent> Entered { get; } = new();
    public Listeners<PointerEvent> Left { get; } = new();
    public Listeners<PointerEvent> Down { get; } = new();
    public Listeners<PointerEvent> Up { get; } = new();
    public Listeners<PointerEvent> Clicked { get; } = new();

    /// <summary>Returns the reports of an object. They are added when they are first requested.</summary>
    public static PointerReports Of(SceneObject thing) => thing.GetOrAddComponent<PointerReports>();

    void IPointerEntered.WhenPointerEntered(PointerEvent pointer) => Entered.Tell(pointer);
    void IPointerLeft.WhenPointerLeft(PointerEvent pointer) => Left.Tell(pointer);
    void IPointerDown.WhenPointerDown(PointerEvent pointer) => Down.Tell(pointer);
    void IPointerUp.WhenPointerUp(PointerEvent pointer) => Up.Tell(pointer);
    void IPointerClicked.WhenPointerClicked(PointerEvent pointer) => Clicked.Tell(pointer);
}
