using System.Numerics;
using Brakkel.Engine;
using Modules.DevMenu.V1;

namespace Brakkel.Gallery;

/// <summary>The older developer menu with two colour editors: one for a line, and one for words in the world.</summary>
sealed class ColorSchemeTestMain : GalleryScene
{
    public override string Name => "Tools: first developer menu";

    public override void Open()
    {
        Scenes.Find("Rooms: meadow").Open();
        var line = new SceneObject("Line").AddComponent<Line>();
        line.Stroke = "Beam";
        line.Set(new Vector3(-6, 1, 4), new Vector3(6, 1, 4));
        var words = new SceneObject("Words").AddComponent<WorldText>();
        (words.Text, words.Transform.Position) = ("Colour me", new(0, 3, 4));

        var rainbow = Preset("Rainbow", "#FFFFFF", "#FFFFFF");
        rainbow.Gradient = new(new(0, new(1, 0.3f, 0.3f)), new(0.5f, new(1, 0.9f, 0.2f)), new(1, new(0.2f, 0.6f, 1)));
        var schemes = ColorSchemeStorage.Instance.Schemes;
        schemes.Add(new("Line", 1) { SchemeType = SchemeType.LineRenderer, Target = line, Presets = { Preset("Ember", "#FF5A2C", "#FFD24A"), Preset("Frost", "#8FE8FF", "#3E6BFF"), rainbow } });
        schemes.Add(new("Words", 2) { SchemeType = SchemeType.TextMesh, Target = words, Presets = { Preset("Gold", "#FFC53A") } });
        DevMenuManager.Initialize(new TestCanvas().AddColorSchemeWidget()
            .AddTumblerWidget("Words", true, isOn => words.SceneObject.IsActive = isOn)
            .AddSlider("Size", 0.5f, 0.1f, 2, size => words.Height = size)
            .AddSwitchWidget("Text", ["A", "B", "C"], 0, (string text) => words.Text = text)
            .AddRadiobuttonsWidget("Quality", ["Low", "Middle", "High"], choice => Log.Info($"{choice}"), 2)
            .AddInputIntWidget("Number", 12, number => Log.Info($"{number}"))
            .AddDropdownWidget("Room", ["One", "Two"], choice => Log.Info($"{choice}"))
            .AddStaticCameraPresetsWidget());
    }

    static ColorSchemePreset Preset(string name, params string[] colors) => new() { PresetAlias = name, Colors = Array.ConvertAll(colors, Color.Parse) };
}
