namespace Brakkel.Core;

public static class BaseExtension
{
    public static Version ToVersion(this string v) => Version.Parse(v);

    /// <summary>Returns the values in the order of their numbers, negative ones last.</summary>
    public static T[] GetEnumValues<T>() where T : struct, Enum => Enum.GetValues<T>();
}
