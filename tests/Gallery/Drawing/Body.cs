using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Draws a mesh at the place of its object.</summary>
class Body : Component, IVisible
{
    public Mesh Mesh = null!;
    public bool IsStill;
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
        Shadow = Mesh,
        Place = Transform.World,
        IsStill = IsStill,
        Footprint = Footprint,
        Look = Look,
    });

    protected override void WhenDestroyed() => Mesh.Free();
}
