using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>One row of the debug panel: a text or a button.</summary>
sealed class DebugRow : Component
{
    static readonly Color face = Color.Parse("#42A8F5");

    Image area = null!;
    Button button = null!;
    Label words = null!;
    bool wasClicked;

    protected override void WhenCreated()
    {
        area = SceneObject.AddComponent<Image>();
        var room = SceneObject.AddComponent<ColumnLayout>();
        (room.Padding, room.SizesChildren) = (new(24, 14, 24, 14), true);
        words = RectTransform.New("Words", Transform).SceneObject.AddComponent<Label>();
        words.Style = TextStyle.Named("label");
        button = SceneObject.AddComponent<Button>();
        button.Clicked.Add(_ => wasClicked = true);
    }

    /// <summary>Returns whether the row has been clicked since it was last shown.</summary>
    public bool Show(string text, bool isButton)
    {
        SceneObject.IsActive = true;
        words.Text = text;
        area.Color = isButton ? face : Color.Clear;
        button.IsOn = isButton;
        bool clicked = wasClicked && isButton;
        wasClicked = false;
        return clicked;
    }
}
