namespace Brakkel.Engine;

/// All that is to be seen in one frame: the world, and the interface over it.
public sealed class Picture
{
    public readonly WorldPicture World = new();
    public readonly InterfacePicture Interface = new();

    /// Runs between <see cref="GameLoop.Step"/> and <see cref="GameLoop.Finish"/>, with or without a window.
    public void Gather()
    {
        World.Gather();
        Interface.Clear();
        Canvases.Gather(Interface, World);
    }
}
