namespace Modules.Injection;

/// Says what one part of the game consists of.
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
