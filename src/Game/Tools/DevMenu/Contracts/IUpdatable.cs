namespace Brakkel.Tools.DevMenu;

public interface IUpdatable<out T>
{
    /// <summary>Raised when values may have changed. Handlers must read again the values that they use.</summary>
    event Action<T>? OnUpdated;
}
