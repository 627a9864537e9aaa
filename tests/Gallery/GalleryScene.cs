namespace Brakkel.Gallery;

/// Something to look at, to try and to tune. The gallery finds every scene by itself; a test opens each without a window.
public abstract class GalleryScene
{
    /// "Figures: walk and strike"; scenes are listed in this order.
    public abstract string Name { get; }

    /// Fills the empty scene. What moves, moves by components.
    public abstract void Open();

    /// The moment, in seconds, that shows most; pictures are taken then.
    public virtual float BestMoment => 2;
}
