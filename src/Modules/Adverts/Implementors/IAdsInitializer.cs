namespace Modules.Adverts;

/// <summary>Implemented by adverts that must be initialised after their service has started.</summary>
public interface IAdsInitializer
{
    void Initialize();
}
