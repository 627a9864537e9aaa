namespace Google.ApiPlugin.Sheets;

/// An authoring tool offers the operation as a button.
[AttributeUsage(AttributeTargets.Method)]
public sealed class GoogleApiSheetAccessButtonAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
