using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A card with a front and a back that can be flipped.</summary>
public sealed class FlipRoot : Component
{
    [Bound] public RectTransform RootFront = null!;
    [Bound] public RectTransform RootBack = null!;
    public bool IsInFlipAnimationProcess;
    /// <summary>Whether the card shows its back.</summary>
    public bool IsFlipBackAnimationFlag;
}
