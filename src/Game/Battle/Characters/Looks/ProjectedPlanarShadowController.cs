using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>For developers: marks where the sun would cast the shadows of a figure's corners. Not used in the game.</summary>
public sealed class ProjectedPlanarShadowController : Component, IVisible
{
    const float MarkSize = 0.04f;

    static readonly Mesh mark = new([Corner(-1, -1), Corner(1, -1), Corner(1, 1), Corner(-1, 1)], [0, 1, 2, 0, 2, 3, 2, 1, 0, 3, 2, 0]);

    /// <summary>The points to mark in this frame.</summary>
    readonly List<Vector3> hitPoints = [];
    string[] layer = [LayerManager.MapObject];

    static Vertex Corner(float x, float z) =>
        new() { Position = new Vector3(x, 0, z) * MarkSize, Normal = Vector3.UnitY, Color = new(60, 220, 90), Glow = 1 };

    protected override void WhenUpdated()
    {
        hitPoints.Clear();
        if (this.GetComponentInChildren<FigureRenderer>() is not { Model: { } model })
            return;
        int layers = Layers.Mask(layer);
        foreach (var vertex in model.Body.Shadow.Vertices)
            if (Physics.Raycast(Transform.Position + vertex.Position * model.Size, -Lighting.Current.SunWay, out var hit, layers: layers))
                hitPoints.Add(hit.Point);
    }

    void IVisible.Gather(WorldPicture picture)
    {
        foreach (var point in hitPoints)
            picture.Meshes.Add(new() { Mesh = mark, Place = Matrix4x4.CreateTranslation(point + Vector3.UnitY * MarkSize) });
    }
}
