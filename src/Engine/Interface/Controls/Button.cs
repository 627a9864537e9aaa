using R3;

namespace Brakkel.Engine;

/// Something to press.
public sealed class Button : Control, IPointerClicked
{
    public Listeners<Unit> Clicked { get; } = new();

    /// Does what a click does, if the button can be used.
    public void Click()
    {
        if (CanBeUsed)
            Clicked.Tell(default);
    }

    void IPointerClicked.WhenPointerClicked(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            Click();
    }
}
