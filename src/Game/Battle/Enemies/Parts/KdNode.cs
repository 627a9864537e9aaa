using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>A component in a <see cref="KdTree{T}"/>. The nodes also form a linked list.</summary>
sealed class KdNode<T>(T component) where T : Component
{
    public readonly T component = component;
    /// <summary>The depth in the tree, which is 0 at the root.</summary>
    public int level;
    public KdNode<T>? left, right;
    /// <summary>The node that was added after this one, or null.</summary>
    public KdNode<T>? next;
}
