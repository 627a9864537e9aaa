using Brakkel.Engine;

namespace Brakkel.Desktop;

/// Sends each mesh to the graphics card when it is first drawn, and gives the memory back when it is freed,
/// or when nobody has drawn it for a while.
sealed class CardMeshes
{
    const int Patience = 600;

    readonly Dictionary<Mesh, CardMesh> sent = [];
    long frame;

    public CardMesh this[Mesh mesh]
    {
        get
        {
            if (!sent.TryGetValue(mesh, out var onCard))
                sent[mesh] = onCard = new(mesh);
            onCard.LastUse = frame;
            return onCard;
        }
    }

    /// Runs before each picture.
    public void Tidy()
    {
        frame++;
        foreach (var (mesh, onCard) in sent)
            if (mesh.IsFreed || frame - onCard.LastUse > Patience)
            {
                onCard.Dispose();
                sent.Remove(mesh);
            }
    }
}
