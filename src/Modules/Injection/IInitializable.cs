namespace Modules.Injection;

/// <summary>A service that starts its work when its container has started. <see cref="Binding.Order"/> sets which services come first.</summary>
public interface IInitializable
{
    void Initialize();
}
