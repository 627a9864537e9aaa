using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Shows a mesh where its object stands.
class Body : Component, IVisible
{
    public Mesh Mesh = null!;
    public bool IsStill, IsWater;
    public float Footprint;
    public FigureLook Look;

    public void Gather(WorldPicture picture) => picture.Meshes.Add(new MeshDraw
    {
        Mesh = Mesh,
        Shadow = IsWater ? null : Mesh,
        Place = Transform.World,
        IsStill = IsStill,
        IsWater = IsWater,
        Footprint = Footprint,
        Look = Look,
    });

    protected override void WhenDestroyed() => Mesh.Free();
}
