using System.Numerics;
using R3;

namespace Brakkel.Engine;

/// <summary>Lets the player choose one of several options from a menu that opens above everything else.</summary>
public sealed class Dropdown : Component
{
    /// <summary>The menu's sorting order, which puts it above all canvases except modal ones and those in a higher sorting layer.</summary>
    const int MenuOrder = 30000;

    readonly List<string> options = [];
    readonly List<DropdownOption> rows = [];
    readonly List<SceneObject> hits = [];
    int value = -1;
    /// <summary>The menu's normal position, which is used when there is enough room below the face.</summary>
    Vector3? below;

    public Listeners<int> Changed { get; } = new();

    /// <summary>The button that opens and closes the menu.</summary>
    public Button Face { get; set; } = null!;
    /// <summary>Shows the text of the chosen option.</summary>
    public Label? Caption { get; set; }
    public SceneObject Menu { get; set; } = null!;
    /// <summary>The parent of the menu's rows, and their template.</summary>
    public DropdownOptions Options { get; set; } = null!;

    public IReadOnlyList<string> Texts => options;

    /// <summary>The index of the chosen option. When it is -1 or beyond the last option, nothing is chosen.</summary>
    public int Value { get => value; set => Set(value, tells: true); }

    public bool IsOpen => Menu.Exists() && Menu.IsActive;

    /// <summary>Sets the value without notifying listeners.</summary>
    public void SetSilently(int value) => Set(value, tells: false);

    /// <summary>Replaces the options. The value stays the same, even if there is no longer an option for it.</summary>
    public void SetOptions(params IEnumerable<string> texts)
    {
        options.Clear();
        options.AddRange(texts);
        Show();
        if (IsOpen)
            Fill();
    }

    protected internal override void WhenStarted()
    {
        Face.Clicked.Add(Turn);
        Menu.IsActive = false;
        Show();
    }

    protected internal override void WhenDisabled() => Close();

    /// <summary>Closes the menu when the player presses something outside the dropdown.</summary>
    protected internal override void WhenUpdated()
    {
        if (!IsOpen || !Input.IsButtonPressed(0))
            return;
        hits.Clear();
        Pointing.FindAt(Input.PointerPosition, hits);
        if (hits.Count == 0 || !hits[0].Transform.IsChildOf(Transform))
            Close();
    }

    void Turn(Unit _)
    {
        if (IsOpen)
            Close();
        else
            Open();
    }

    public void Open()
    {
        if (IsOpen)
            return;
        var canvas = Menu.GetOrAddComponent<Canvas>();
        (canvas.OverridesSorting, canvas.SortingOrder) = (true, MenuOrder);
        Menu.IsActive = true;
        Fill();
        KeepInSight();
    }

    /// <summary>Opens the menu above the face when there isn't enough room below it.</summary>
    void KeepInSight()
    {
        var menu = (RectTransform)Menu.Transform;
        var place = menu.LocalPosition = below ??= menu.LocalPosition;
        if (menu.FromWindow(Vector2.Zero) is { } corner && corner.Y > menu.Rect.Y)
            menu.LocalPosition = place with { Y = 2 * (((RectTransform)Transform).Rect.Center.Y - menu.Rect.Center.Y) - place.Y };
    }

    public void Close()
    {
        if (IsOpen)
            Menu.IsActive = false;
    }

    void Fill()
    {
        while (rows.Count < options.Count)
        {
            int place = rows.Count;
            var row = Scenery.Instantiate(Options.Template, Options.Place).GetComponent<DropdownOption>()!;
            row.Choose.Clicked.Add(_ =>
            {
                Close();
                Value = place;
            });
            rows.Add(row);
        }
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].SceneObject.IsActive = i < options.Count;
            if (i < options.Count)
                rows[i].Text.Text = options[i];
            if (rows[i].Mark.Exists())
                rows[i].Mark!.IsActive = i == value;
        }
        Layout.Rebuild((RectTransform)Menu.Transform);
    }

    void Set(int wanted, bool tells)
    {
        if (wanted == value)
            return;
        value = wanted;
        Show();
        if (tells)
            Changed.Tell(value);
    }

    void Show()
    {
        if (Caption.Exists())
            Caption.Text = value >= 0 && value < options.Count ? options[value] : "";
    }
}
