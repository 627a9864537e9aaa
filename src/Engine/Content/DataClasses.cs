using System.Reflection;

namespace Brakkel.Engine;

/// The classes that content may name: the engine's, those of the assemblies that the program has registered, and no others.
public static class DataClasses
{
    static readonly Dictionary<string, List<Type>> byName = new(StringComparer.Ordinal);
    static readonly HashSet<Assembly> known = [];

    static DataClasses() => Register(typeof(DataClasses).Assembly);

    public static void Register(Assembly assembly)
    {
        if (!known.Add(assembly))
            return;
        foreach (var type in assembly.GetTypes())
            if (type is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false })
                (byName.TryGetValue(type.Name, out var list) ? list : byName[type.Name] = []).Add(type);
    }

    /// The class of a name that fits where it is named; null if there is none. Of those that bear the same, a namespace before it tells which.
    public static Type? Find(string name, Type fitting) =>
        byName.TryGetValue(name[(name.LastIndexOfAny(['.', '+']) + 1)..], out var found) ? found.Find(t => fitting.IsAssignableFrom(t) && (t.Name == name || t.FullName == name)) : null;

    /// All classes that fit, in order of their names.
    public static IEnumerable<Type> All(Type fitting) =>
        byName.Values.SelectMany(l => l).Where(fitting.IsAssignableFrom).OrderBy(t => t.FullName, StringComparer.Ordinal);
}
