namespace Brakkel.Engine;

/// A component that is seen in the world. It is asked in every frame in which it works.
public interface IVisible
{
    void Gather(WorldPicture picture);
}
