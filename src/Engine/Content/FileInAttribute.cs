namespace Brakkel.Engine;

/// This text is the name of a JSON file in a folder of the content; an empty one names none.
public sealed class FileInAttribute(string folder) : FieldRuleAttribute
{
    public override bool IsLate => true;
    public override string? FindFault(object value) =>
        value is "" || ContentFiles.Find($"{folder}/{value}", ".json") is not null ? null : ContentFiles.Missing($"{folder}/{value}.json");
}
