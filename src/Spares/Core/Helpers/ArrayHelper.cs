namespace Modules.General.HelperClasses;

/// <summary>Methods that replace an array by a longer or shorter one.</summary>
public static class ArrayHelper
{
    public static T AddArrayElement<T>(ref T[]? array, T elToAdd)
    {
        array = [.. array ?? [], elToAdd];
        return elToAdd;
    }

    public static T AddArrayElement<T>(ref T[]? array) where T : new() => AddArrayElement(ref array, new T());

    public static void DeleteArrayElement<T>(ref T[] array, int index)
    {
        if ((uint)index < (uint)array.Length)
            array = [.. array.AsSpan(0, index), .. array.AsSpan(index + 1)];
        else
            CustomDebug.LogWarning("invalid index in DeleteArrayElement: " + index);
    }
}
