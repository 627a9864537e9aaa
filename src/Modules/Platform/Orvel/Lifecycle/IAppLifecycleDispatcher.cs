using System.Diagnostics.CodeAnalysis;

namespace Modules.Orvel;

/// Who hears of the program's launch, pauses and end. Changes made during a notification count after it.
public interface IAppLifecycleDispatcher
{
    int Count { get; }

    /// A handler is there once; adding it again does nothing.
    void Add(IAppLifecycleHandlerDescriptor descriptor);
    void Remove(IAppLifecycleHandlerDescriptor descriptor);
    void Remove(IAppLifecycleHandler handler);
    bool Contains(IAppLifecycleHandlerDescriptor descriptor);
    bool Contains(IAppLifecycleHandler handler);
    bool TryGetDescriptor(IAppLifecycleHandler handler, [NotNullWhen(true)] out IAppLifecycleHandlerDescriptor? descriptor);
}
