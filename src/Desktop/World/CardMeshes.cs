using Brakkel.Engine;

namespace Brakkel.Desktop;

/// Sends each mesh to the graphics card when it is first drawn, and gives the memory back when it is freed.
sealed class CardMeshes
{
    readonly Dictionary<Mesh, CardMesh> sent = [];

    public CardMesh this[Mesh mesh]
    {
        get
        {
            if (sent.TryGetValue(mesh, out var known))
                return known;
            return sent[mesh] = new CardMesh(mesh);
        }
    }

    public int Count => sent.Count;

    /// Runs before each picture.
    public void DropFreed()
    {
        foreach (var (mesh, onCard) in sent)
            if (mesh.IsFreed)
            {
                onCard.Dispose();
                sent.Remove(mesh);
            }
    }
}
