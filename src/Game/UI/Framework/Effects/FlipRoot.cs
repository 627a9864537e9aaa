using Brakkel.Engine;

namespace Brakkel.UI;

/// A card with two faces.
public sealed class FlipRoot : Component
{
    [Bound] public RectTransform RootFront = null!;
    [Bound] public RectTransform RootBack = null!;
    public bool IsInFlipAnimationProcess;
    /// The back is what one sees.
    public bool IsFlipBackAnimationFlag;
}
