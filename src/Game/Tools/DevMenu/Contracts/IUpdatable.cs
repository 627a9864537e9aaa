namespace Brakkel.Tools.DevMenu;

public interface IUpdatable<out T>
{
    /// One of its values may have changed: read again those that matter.
    event Action<T>? OnUpdated;
}
