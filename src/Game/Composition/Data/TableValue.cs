namespace Brakkel.Composition;

/// The column of a table that fills a field, and the one that does where the first is missing.
[AttributeUsage(AttributeTargets.Field)]
public sealed class TableValue(string collumn, string? alternative = null) : Attribute
{
    public string Collumn => collumn;
    public string? Alternative => alternative;
}
