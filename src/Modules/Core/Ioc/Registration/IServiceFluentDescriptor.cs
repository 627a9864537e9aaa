namespace Brakkel.Core;

public interface IServiceFluentDescriptor : IFluentGeneral<IServiceFluentDescriptor>, IFluentImplementationType<IServiceFluentDescriptor>,
    IFluentImplementationInstance<IServiceFluentDescriptor, object>, IFluentImplementationFactory<IServiceFluentDescriptor, object?>;
