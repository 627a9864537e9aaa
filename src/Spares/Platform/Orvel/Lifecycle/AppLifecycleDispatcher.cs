using System.Diagnostics.CodeAnalysis;

namespace Modules.Orvel;

public sealed class AppLifecycleDispatcher : IAppLifecycleDispatcher
{
    static readonly AppLifecycleHandlerDescriptorComparer comparer = new();

    readonly List<IAppLifecycleHandlerDescriptor> descriptors = [];
    readonly List<IAppLifecycleHandlerDescriptor> descriptorsToAdd = [], descriptorsToRemove = [];
    bool isSorted = true, isInProgress;

    public int Count => descriptors.Count;

    public void Add(IAppLifecycleHandlerDescriptor descriptor)
    {
        if (isInProgress)
            descriptorsToAdd.Add(descriptor);
        else if (!Contains(descriptor.Handler))
        {
            descriptors.Add(descriptor);
            isSorted = false;
        }
    }

    public void Remove(IAppLifecycleHandlerDescriptor descriptor)
    {
        if (isInProgress)
            descriptorsToRemove.Add(descriptor);
        else
            descriptors.Remove(descriptor);
    }

    public void Remove(IAppLifecycleHandler handler)
    {
        if (TryGetDescriptor(handler, out var descriptor))
            Remove(descriptor);
    }

    public bool Contains(IAppLifecycleHandlerDescriptor descriptor) => descriptors.Contains(descriptor);
    public bool Contains(IAppLifecycleHandler handler) => TryGetDescriptor(handler, out _);

    public bool TryGetDescriptor(IAppLifecycleHandler handler, [NotNullWhen(true)] out IAppLifecycleHandlerDescriptor? descriptor) =>
        (descriptor = descriptors.Find(d => d.Handler == handler)) is not null;

    /// <summary>Calls all handlers in the order in which they start. If a handler throws, the remaining ones are not called.</summary>
    public void EnumerateForward(Action<IAppLifecycleHandler>? action)
    {
        BeginEnumerate();
        foreach (var descriptor in descriptors)
            action?.Invoke(descriptor.Handler);
        EndEnumerate();
    }

    /// <summary>Calls all handlers, beginning with the one that started last. If a handler throws, the remaining ones are not called.</summary>
    public void EnumerateBackward(Action<IAppLifecycleHandler>? action)
    {
        BeginEnumerate();
        for (int i = descriptors.Count - 1; i >= 0; i--)
            action?.Invoke(descriptors[i].Handler);
        EndEnumerate();
    }

    /// <summary>Like <see cref="EnumerateBackward"/>, but always calls every handler. Their exceptions are added to `errors`.</summary>
    public void EnumerateBackwardSafely(Action<IAppLifecycleHandler>? action, List<Exception> errors) => EnumerateBackward(handler =>
    {
        try
        {
            action?.Invoke(handler);
        }
        catch (Exception error)
        {
            errors.Add(error);
        }
    });

    public void BeginEnumerate()
    {
        isInProgress = true;
        if (!isSorted)
            descriptors.Sort(comparer);
        isSorted = true;
    }

    public void EndEnumerate()
    {
        isInProgress = false;
        descriptorsToRemove.ForEach(Remove);
        descriptorsToRemove.Clear();
        descriptorsToAdd.ForEach(Add);
        descriptorsToAdd.Clear();
    }
}
