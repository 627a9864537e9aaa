namespace Brakkel.Engine;

/// A list of a screen: it places its lines one after the other, while across that way they keep to the edges that they are pinned to.
sealed class PinnedLine : LineLayout
{
    public bool IsDown;

    /// Puts them into the middle across the way, too.
    public bool CentresAcross;

    private protected override int Along => IsDown ? 1 : 0;

    private protected override void PlaceChildren(int axis, float room)
    {
        if (axis == Along || CentresAcross)
            base.PlaceChildren(axis, room);
    }
}
