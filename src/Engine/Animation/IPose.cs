namespace Brakkel.Engine;

/// <summary>The current pose of something animated. Clips write into it one after the other.</summary>
public interface IPose
{
    /// <summary>Returns everything to how it was designed.</summary>
    void Rest();

    /// <summary>Blends in another pose of the same kind; a share of 1 replaces this one.</summary>
    void Mix(IPose other, float share);

    /// <summary>Returns another pose of the same kind for temporary use. Its values don't last, because other callers may get the same one.</summary>
    IPose Another();
}
