using R3;

namespace Brakkel.Engine;

/// Makes its canvas lie above everything else: for adverts and questions that must be answered.
/// While it works, nothing behind it feels the pointer or hears of Escape.
public sealed class ModalLayer : Component
{
    static readonly List<ModalLayer> working = [];

    /// Escape was pressed while this was the topmost one.
    public Listeners<Unit> Escaped { get; } = new();

    /// Lies above all others. Only this one may follow keys.
    public bool IsTop => Top == this;

    public static bool IsAnyShown => working.Count > 0;

    internal static ModalLayer? Top => working.Count > 0 ? working[^1] : null;

    /// From 1 for the lowest; 0 for a canvas that is not one.
    internal static int HeightOf(Component canvas)
    {
        for (int i = working.Count - 1; i >= 0; i--)
            if (working[i].SceneObject == canvas.SceneObject)
                return i + 1;
        return 0;
    }

    protected internal override void WhenEnabled()
    {
        if (this.GetComponent<Canvas>() is not { IsRoot: true })
            throw new InvalidOperationException($"{this} must be on a canvas that lies in no other.");
        working.Add(this);
    }

    protected internal override void WhenDisabled() => working.Remove(this);

    internal static void Reset() => working.Clear();
}
