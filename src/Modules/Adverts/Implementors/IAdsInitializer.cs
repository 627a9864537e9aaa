namespace Modules.Adverts;

/// Adverts that have something to do once their source has started.
public interface IAdsInitializer
{
    void Initialize();
}
