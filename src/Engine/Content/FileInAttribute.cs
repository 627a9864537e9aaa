namespace Brakkel.Engine;

/// <summary>The text must be empty or the name of a JSON file in this folder of the content.</summary>
public sealed class FileInAttribute(string folder) : FieldRuleAttribute
{
    public override bool IsLate => true;
    public override string? FindFault(object value) =>
        value is "" || ContentFiles.Find($"{folder}/{value}", ".json") is not null ? null : ContentFiles.Missing($"{folder}/{value}.json");
}
