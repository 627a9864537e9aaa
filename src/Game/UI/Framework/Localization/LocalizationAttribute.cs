namespace Brakkel.UI;

/// Marks a public label of a view with the key of its text. Where the words stand in the screen's own file, `key=` there does the same.
[AttributeUsage(AttributeTargets.Field)]
public sealed class LocalizationAttribute(string value) : Attribute
{
    public string Value => value;
}
