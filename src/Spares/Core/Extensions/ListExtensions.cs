using System.Diagnostics.CodeAnalysis;

namespace Brakkel.Core;

/// <summary>Lets a list be used as a queue. Where this namespace is imported, `First` and `Last` of an empty list return the default value.</summary>
public static class ListExtensions
{
    public static void Enqueue<T>(this List<T> list, T obj) => list.Add(obj);

    public static T Dequeue<T>(this List<T> list)
    {
        var first = list[0];
        list.RemoveAt(0);
        return first;
    }

    public static T Peek<T>(this List<T> list) => list[0];

    public static T? First<T>(this List<T>? list) => list.IsNullOrEmpty() ? default : list[0];
    public static T? Last<T>(this List<T>? list) => list.IsNullOrEmpty() ? default : list[^1];

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this List<T>? list) => list is null or { Count: 0 };
}
