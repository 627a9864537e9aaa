using R3;

namespace Brakkel.Engine;

public sealed class Button : Control
{
    public Listeners<Unit> Clicked { get; } = new();
}
