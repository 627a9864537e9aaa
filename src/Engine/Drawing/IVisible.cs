namespace Brakkel.Engine;

/// <summary>A component that is visible in the world. While it is enabled, it is asked in every frame to add what it shows.</summary>
public interface IVisible
{
    void Gather(WorldPicture picture);
}
