using System.Diagnostics.CodeAnalysis;

namespace Brakkel.Core;

public static class LinkedListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this LinkedList<T>? list) => list is null or { Count: 0 };

    public static void AddRangeAsLast<T>(this LinkedList<T> list, IEnumerable<T> range)
    {
        foreach (var element in range)
            list.AddLast(element);
    }
}
