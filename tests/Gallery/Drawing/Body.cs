using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Shows a mesh where its object stands.
class Body : Component, IVisible
{
    public Mesh Mesh = null!;
    public bool IsStill, IsWater;
    public float Footprint;
    public FigureLook Look;

    public static Body Add(Mesh mesh, Vector3 at, bool isStill = false)
    {
        var body = new SceneObject("Body").AddComponent<Body>();
        (body.Mesh, body.IsStill, body.Transform.Position) = (mesh, isStill, at);
        return body;
    }

    public void Gather(WorldPicture picture) => picture.Meshes.Add(new MeshDraw
    {
        Mesh = Mesh,
        Shadow = IsWater || Look.Dissolve > 0 ? null : Mesh,
        Place = Transform.World,
        IsStill = IsStill,
        IsWater = IsWater,
        Footprint = Footprint,
        Look = Look,
    });

    protected override void WhenDestroyed() => Mesh.Free();
}
