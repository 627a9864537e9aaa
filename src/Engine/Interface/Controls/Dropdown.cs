using System.Numerics;
using R3;

namespace Brakkel.Engine;

/// One of several, chosen from a menu that unfolds above everything else.
public sealed class Dropdown : Component
{
    /// The menu lies above all canvases but modal ones.
    const int MenuOrder = 30000;

    readonly List<string> options = [];
    readonly List<DropdownOption> rows = [];
    readonly List<SceneObject> hits = [];
    int value = -1;
    /// Where the menu lies when it has room.
    Vector3? below;

    public Listeners<int> Changed { get; } = new();

    /// What is pressed to unfold it.
    public Button Face { get; set; } = null!;
    /// Shows the words of what is chosen.
    public Label? Caption { get; set; }
    public SceneObject Menu { get; set; } = null!;
    /// Where the lines of the menu are put.
    public DropdownOptions Options { get; set; } = null!;

    public IReadOnlyList<string> Texts => options;

    /// -1, and past the end, mean that nothing is chosen.
    public int Value { get => value; set => Set(value, tells: true); }

    public bool IsInteractable { get => Face.IsInteractable; set => Face.IsInteractable = value; }

    public bool IsOpen => Menu.Exists() && Menu.IsActive;

    /// Without telling anyone.
    public void SetSilently(int value) => Set(value, tells: false);

    /// Others to choose from. The value stays, though it may now mean nothing.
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

    /// Pressing anything else folds it up.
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

    /// Above the face where the window ends too soon below it.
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
