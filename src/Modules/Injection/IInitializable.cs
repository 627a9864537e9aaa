namespace Modules.Injection;

/// A service that begins its work when its container has started; those with a lower order first.
public interface IInitializable
{
    void Initialize();
}
