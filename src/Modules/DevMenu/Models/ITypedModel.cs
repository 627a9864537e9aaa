namespace Modules.DevMenu;

/// What the view of a text field needs to know, whatever is written there.
interface ITypedModel
{
    string Label { get; }
    string Placeholder { get; }
    /// The value as it stands in the field.
    string Text { get; }
    /// The tester has ended his writing. What means nothing changes nothing.
    void Take(string text);
}
