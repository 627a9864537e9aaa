namespace Modules.DevMenu;

/// <summary>What the view of a text field needs from its model, whatever the type of the value.</summary>
interface ITypedModel
{
    string Label { get; }
    string Placeholder { get; }
    /// <summary>The value as text, as shown in the field.</summary>
    string Text { get; }
    /// <summary>Called with the entered text when the tester has finished typing. Invalid text leaves the value unchanged.</summary>
    void Take(string text);
}
