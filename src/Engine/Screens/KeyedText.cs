namespace Brakkel.Engine;

/// <summary>Keeps a label's text in the player's language until the game sets another text.</summary>
sealed class KeyedText : Component
{
    public string Words = "";
    string? shown;

    protected internal override void WhenCreated()
    {
        ScreenTexts.Changed += Refresh;
        Refresh();
    }

    protected internal override void WhenDestroyed() => ScreenTexts.Changed -= Refresh;

    void Refresh()
    {
        if (this.GetComponent<Label>() is { } label && label.Text == (shown ?? Words))
            label.Text = shown = ScreenTexts.Read(Words);
    }
}
