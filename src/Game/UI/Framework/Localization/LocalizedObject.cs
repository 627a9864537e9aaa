using Brakkel.Engine;

namespace Brakkel.UI;

/// A label that follows the player's language.
public sealed class LocalizedObject(Label text, LocalizationAttribute attribute)
{
    public Label Text => text;
    public LocalizationAttribute Attribute => attribute;
    /// Null shows the text as it stands in the table.
    public object[]? Args { get; private set; }

    public void SetArgs(params object[] args) => Args = args;
}
