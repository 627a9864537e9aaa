namespace Brakkel.Core;

public interface IServiceFluentDescriptor<T> : IFluentGeneral<IServiceFluentDescriptor<T>>,
    IFluentImplementationInstance<IServiceFluentDescriptor<T>, T>, IFluentImplementationFactory<IServiceFluentDescriptor<T>, T> where T : class;
