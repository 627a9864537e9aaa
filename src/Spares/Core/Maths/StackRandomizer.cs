using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>
/// Draws random integers. A number isn't repeated within the next `stackSize` draws, or until all others have been drawn if there are fewer.
/// </summary>
public sealed class StackRandomizer
{
    readonly int stackSize;
    readonly List<int> objects, stack = [], copyArray = [];

    public StackRandomizer(int count, int stackSize) : this(0, count, stackSize) { }

    public StackRandomizer(int startValue, int count, int stackSize)
    {
        this.stackSize = Math.Min(stackSize, count - 1);
        objects = [.. Enumerable.Range(startValue, count)];
    }

    public int GetRandomIndex()
    {
        copyArray.Clear();
        foreach (int value in objects)
            if (!stack.Contains(value))
                copyArray.Add(value);
        int picked = copyArray[Luck.Range(0, copyArray.Count)];
        stack.Add(picked);
        if (stack.Count > stackSize)
            stack.RemoveAt(0);
        return picked;
    }
}
