namespace Brakkel.Engine;

/// The visible part of a block of a room. Blocks do not draw themselves: all that work are welded into one mesh, and neighbours join.
/// What moves on a block is a figure of its own.
public sealed class BlockRenderer : Component, IVisible
{
    /// "Harbour" and "Floor2", as the block's template is named.
    public string Theme { get; set; } = "";
    public string Block { get; set; } = "";

    protected internal override void WhenEnabled() => RoomPicture.Add(this);
    protected internal override void WhenDisabled() => RoomPicture.Remove(this);

    void IVisible.Gather(WorldPicture picture) => RoomPicture.Gather(picture, this);
}
