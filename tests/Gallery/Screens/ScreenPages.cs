using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Shows views of the game with their examples.
public static class ScreenPages
{
    static Canvas? shown;
    static string place = "";

    /// Chosen when the gallery starts.
    public static string Language { get; set; } = "English";

    /// Without the game's own language service.
    public static void UseTexts()
    {
        using var file = ContentFiles.Parse(ContentFiles.Find($"Languages/{Language}", ".json") ?? throw new ArgumentException($"There are no texts in {Language}."));
        var texts = file.RootElement.EnumerateObject().ToDictionary(t => t.Name, t => t.Value.GetString() ?? "");
        ScreenTexts.Source = texts.GetValueOrDefault;
    }

    /// A view in one of its states, with what its file wants behind it; the last one goes.
    public static Canvas Show(string view, string state = "normal")
    {
        var canvas = OpenBehind(view);
        Add(view, state, canvas.Transform);
        return canvas;
    }

    /// Only what a view's file wants behind it.
    public static Canvas OpenBehind(string view)
    {
        if (shown is null)
            StaticState.Register(static () => (shown, place) = (null, ""));
        Scenery.Destroy(shown?.SceneObject);
        var canvas = Scenery.SleepingRect($"Screen {view}");
        shown = canvas.AddComponent<Canvas>();
        Scenery.Place(canvas);
        GoTo(AddBehind(view, canvas.Transform));
        return shown;
    }

    /// On top of what is there.
    public static void Add(string view, string state, Transform canvas) => Screens.Example(view, state).Transform.SetParent(canvas, keepsWorldPlace: false);

    /// Other views, and at last perhaps a place of the game.
    static string AddBehind(string view, Transform canvas)
    {
        string behind = Screens.Behind(view);
        if (!Screens.Views.Contains(behind))
            return behind;
        string last = AddBehind(behind, canvas);
        Add(behind, "normal,behind", canvas);
        return last;
    }

    /// "room-meadow" is the gallery's scene "Rooms: meadow". It stays when the next view wants it too.
    static void GoTo(string wanted)
    {
        if (wanted == place || !wanted.StartsWith("room-", StringComparison.Ordinal))
            return;
        place = wanted;
        Scenes.Find("Rooms: " + wanted["room-".Length..]).Open();
    }
}
