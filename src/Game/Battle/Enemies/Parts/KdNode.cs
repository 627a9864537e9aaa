using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// A place in a <see cref="KdTree{T}"/>, and a link of its chain.
sealed class KdNode<T>(T component) where T : Component
{
    public readonly T component = component;
    /// 0 at the root.
    public int level;
    public KdNode<T>? left, right;
    /// The one that was added after it.
    public KdNode<T>? next;
}
