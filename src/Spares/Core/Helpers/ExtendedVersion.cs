using System.Globalization;

namespace Modules.General;

/// <summary>
/// A version with any number of parts. Parts are compared as numbers, then as text: 1.2 &lt; 1.2.0 &lt; 1.10, and 1.01 is not equal to 1.1.
/// </summary>
public sealed class ExtendedVersion : ICloneable, IComparable, IComparable<ExtendedVersion>, IEquatable<ExtendedVersion>
{
    public const char VersionSeparator = '.';

    readonly string[] splitStringRepresentation;
    readonly int[] intRepresentation;
    string? stringRepresentation;

    public ExtendedVersion(params int[] versionNumbers)
    {
        if (versionNumbers.Length == 0)
            throw new ArgumentException("At least one version number must be specified!");
        foreach (int number in versionNumbers)
            if (number < 0)
                throw new ArgumentOutOfRangeException(nameof(versionNumbers), $"Negative version numbers like {number} are not allowed!");
        intRepresentation = versionNumbers;
        splitStringRepresentation = [.. versionNumbers.Select(static n => n.ToString(CultureInfo.InvariantCulture))];
    }

    public ExtendedVersion(string version)
    {
        if (string.IsNullOrWhiteSpace(version))
            throw new ArgumentException("Empty version string is not allowed!");
        splitStringRepresentation = version.Split(VersionSeparator);
        intRepresentation = [.. splitStringRepresentation.Select(Parse)];
    }

    static int Parse(string subversion)
    {
        if (!int.TryParse(subversion, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number))
            throw new ArgumentException($"Can't parse version {subversion}!");
        return number >= 0 ? number : throw new ArgumentOutOfRangeException(nameof(subversion), $"Negative version numbers like {subversion} are not allowed!");
    }

    public string StringRepresentation => stringRepresentation ??= string.Join(VersionSeparator, splitStringRepresentation);

    /// <summary>Copies only the numbers, so that the copy of 1.01 is 1.1.</summary>
    public object Clone() => new ExtendedVersion(intRepresentation);

    public int CompareTo(object? obj) => obj switch
    {
        null => 1,
        ExtendedVersion version => CompareTo(version),
        _ => throw new ArgumentException($"Argument must be {typeof(ExtendedVersion).FullName} instance!"),
    };

    public int CompareTo(ExtendedVersion? version)
    {
        ArgumentNullException.ThrowIfNull(version);
        int common = Math.Min(intRepresentation.Length, version.intRepresentation.Length);
        for (int i = 0; i < common; i++)
        {
            int order = intRepresentation[i].CompareTo(version.intRepresentation[i]);
            if (order == 0)
                order = string.CompareOrdinal(splitStringRepresentation[i], version.splitStringRepresentation[i]);
            if (order != 0)
                return Math.Sign(order);
        }
        return intRepresentation.Length.CompareTo(version.intRepresentation.Length);
    }

    public bool Equals(ExtendedVersion? version) =>
        version is not null && splitStringRepresentation.AsSpan().SequenceEqual(version.splitStringRepresentation);

    public override bool Equals(object? obj) => Equals(obj as ExtendedVersion);
    public override int GetHashCode() => splitStringRepresentation.Aggregate(0, static (sum, part) => unchecked(sum + part.GetHashCode()));
    public override string ToString() => StringRepresentation;

    public static bool operator ==(ExtendedVersion? v1, ExtendedVersion? v2) => v1 is null ? v2 is null : v1.Equals(v2);
    public static bool operator !=(ExtendedVersion? v1, ExtendedVersion? v2) => !(v1 == v2);

    public static bool operator <(ExtendedVersion v1, ExtendedVersion v2)
    {
        ArgumentNullException.ThrowIfNull(v1);
        return v1.CompareTo(v2) < 0;
    }

    public static bool operator <=(ExtendedVersion v1, ExtendedVersion v2)
    {
        ArgumentNullException.ThrowIfNull(v1);
        return v1.CompareTo(v2) <= 0;
    }

    public static bool operator >(ExtendedVersion v1, ExtendedVersion v2) => v2 < v1;
    public static bool operator >=(ExtendedVersion v1, ExtendedVersion v2) => v2 <= v1;
}
