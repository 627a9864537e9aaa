using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A label whose text follows the player's language.</summary>
public sealed class LocalizedObject(Label text, LocalizationAttribute attribute)
{
    public Label Text => text;
    public LocalizationAttribute Attribute => attribute;
    /// <summary>The values for the text's placeholders, or null to show the text as it is stored.</summary>
    public object[]? Args { get; private set; }

    public void SetArgs(params object[] args) => Args = args;
}
