namespace Brakkel.Composition;

/// <summary>Names the table column that fills a field, and the alternative column for tables without the first.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TableValue(string collumn, string? alternative = null) : Attribute
{
    public string Collumn => collumn;
    public string? Alternative => alternative;
}
