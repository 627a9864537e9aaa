namespace Brakkel.Core;

public interface IFluentImplementationType<out TFluentInterface>
{
    TFluentInterface SetImplementationType(Type implementationType);
    TFluentInterface SetImplementationType<TImplementation>();
}
