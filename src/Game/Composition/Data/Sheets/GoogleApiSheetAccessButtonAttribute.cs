namespace Google.ApiPlugin.Sheets;

/// <summary>Marks an operation that authoring tools offer as a button.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GoogleApiSheetAccessButtonAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
