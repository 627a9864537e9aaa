using System.Reflection;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tests;

/// <summary>Counts living objects, listeners and subscriptions by kind. A count that grows from battle to battle reveals a leak.</summary>
public static class Living
{
    const BindingFlags Inside = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static IEnumerable<KeyValuePair<string, int>> Objects =>
        Scenery.FindComponents<Transform>(includeInactive: true).CountBy(static t => t.SceneObject.Name);

    /// <summary>The number of listeners to each of the battle's events and to the developer's switches.</summary>
    public static IEnumerable<KeyValuePair<string, int>> Listeners =>
        from events in ServicesHub.Instance.EventsService.GetType().GetProperties().Select(static p => p.GetValue(ServicesHub.Instance.EventsService)!).Append(ServicesHub.Instance.UaService.Cheats)
        from told in events.GetType().GetFields(Inside)
        select KeyValuePair.Create($"{events.GetType().Name}.{told.Name}", Count(told.GetValue(events)));

    /// <summary>The number of subscriptions that the scene's services keep until their own end, by the field that holds them.</summary>
    public static IEnumerable<KeyValuePair<string, int>> Subscriptions =>
        from service in (List<object>)Get(ServicesHub.Instance.CurrentSceneDiContainer, "made")!
        from kept in service.GetType().GetFields(Inside)
        where kept.FieldType == typeof(CompositeDisposable)
        // Presenters whose window is closed have none.
        select KeyValuePair.Create($"{service.GetType().Name}.{kept.Name}", ((CompositeDisposable?)kept.GetValue(service))?.Count ?? 0);

    /// <summary>Counts the listeners of an event or a stream. Streams don't tell their number, so this follows the chain of subscribers.</summary>
    static int Count(object? told)
    {
        if (told is Delegate listeners)
            return listeners.GetInvocationList().Length;
        int count = 0;
        for (object? next = Get(told, "root"); next is not null; next = Get(next, "Next"))
            count++;
        return count;
    }

    static object? Get(object? owner, string name) => owner?.GetType().GetField(name, Inside) is { } field ? field.GetValue(owner) : owner?.GetType().GetProperty(name, Inside)?.GetValue(owner);
}
