namespace Brakkel.Core;

public interface IFluentImplementationFactory<out TFluentInterface, TServiceImplementation>
{
    TFluentInterface SetImplementationFactory(Func<IServiceProvider, TServiceImplementation> implementationFactory);
}
