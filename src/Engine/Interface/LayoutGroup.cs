using System.Numerics;

namespace Brakkel.Engine;

public enum LayoutAlign { Start, Centre, End, Spread }

/// Places the active children of its object.
public abstract class LayoutGroup : Component
{
    public Margins Padding { get; set; }
    public float Space { get; set; }
    /// Along the way the children follow, and across it.
    public LayoutAlign Align { get; set; }
    public LayoutAlign AcrossAlign { get; set; }
    /// Gives children the size that they ask for; otherwise they keep theirs.
    public bool SizesChildren { get; set; }
    /// Children get all of the room across the way.
    public bool StretchesAcross { get; set; }
}
