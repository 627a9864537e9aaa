using System.Diagnostics.CodeAnalysis;

namespace Brakkel.Core;

public static class HashSetExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this HashSet<T>? set) => set is null or { Count: 0 };

    public static void AddRange<T>(this HashSet<T> set, IEnumerable<T> range) => set.UnionWith(range);
    public static void AddIfNotContains<T>(this HashSet<T> set, T item) => set.Add(item);
    public static void AddRangeIfNotContains<T>(this HashSet<T> set, IEnumerable<T> range) => set.UnionWith(range);

    /// <summary>Returns the element at this index in the set's own order, or the default value when there is no such index.</summary>
    public static T? ItemAtIndexLinear<T>(this HashSet<T>? set, int index) => set is null ? default : set.ElementAtOrDefault(index);
}
