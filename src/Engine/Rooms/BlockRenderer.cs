namespace Brakkel.Engine;

/// The visible part of a block of a room. Blocks do not draw themselves: all that work are welded into one mesh, and neighbours join.
/// What moves on a block is a figure of its own.
public sealed class BlockRenderer : Component, IVisible
{
    /// "Harbour" and "Floor2", as the block's template is named.
    string theme = "", block = "";

    public string Theme { get => theme; set => theme = value; }
    public string Block { get => block; set => block = value; }

    protected internal override void WhenEnabled() => RoomPicture.Add(this);
    protected internal override void WhenDisabled() => RoomPicture.Remove(this);

    void IVisible.Gather(WorldPicture picture) => RoomPicture.Gather(picture, this);
}
