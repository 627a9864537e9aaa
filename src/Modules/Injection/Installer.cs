namespace Modules.Injection;

/// <summary>Adds the services of one part of the game to a container.</summary>
public abstract class Installer
{
    protected DiContainer Container { get; private set; } = null!;

    internal void Install(DiContainer container)
    {
        Container = container;
        InstallBindings();
    }

    protected abstract void InstallBindings();
}
