namespace Brakkel.Core;

/// What every builder of a registration offers. Nothing is registered before <see cref="Apply"/>, or one of the lifetime shortcuts.
public interface IFluentGeneral<out TFluentInterface>
{
    TFluentInterface SetLifetime(ServiceLifetime lifetime);
    TFluentInterface BindTo(Type abstractionType, ServiceBindingOptions bindingOptions = ServiceBindingOptions.None);
    TFluentInterface BindTo<TAbstraction>(ServiceBindingOptions bindingOptions = ServiceBindingOptions.None);
    void Apply();
}
