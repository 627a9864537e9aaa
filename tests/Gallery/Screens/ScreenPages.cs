using System.Text.Json;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Shows views of the game with their examples.
static class ScreenPages
{
    /// In English, without the game's own language service.
    public static void UseEnglish()
    {
        using var file = ContentFiles.Parse(ContentFiles.Find("Languages/English", ".json")!);
        var texts = file.RootElement.EnumerateObject().ToDictionary(t => t.Name, t => t.Value.GetString() ?? "");
        ScreenTexts.Source = texts.GetValueOrDefault;
    }

    /// A view in one of its states, with what its file wants behind it.
    public static Canvas Show(string view, string state = "normal")
    {
        var canvas = Scenery.SleepingRect($"Screen {view}");
        canvas.AddComponent<Canvas>();
        Scenery.Place(canvas);
        AddBehind(view, canvas.Transform);
        Screens.Example(view, state).Transform.SetParent(canvas.Transform, keepsWorldPlace: false);
        return canvas.GetComponent<Canvas>()!;
    }

    static void AddBehind(string view, Transform canvas)
    {
        string behind = Screens.Behind(view);
        if (!Screens.Views.Contains(behind))
            return;
        AddBehind(behind, canvas);
        Screens.Example(behind, "normal,behind").Transform.SetParent(canvas, keepsWorldPlace: false);
    }
}
