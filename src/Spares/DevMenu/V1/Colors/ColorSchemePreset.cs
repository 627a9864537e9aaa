using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class ColorSchemePreset
{
    public string PresetAlias = "";
    public Color[] Colors = [];
    public Gradient Gradient = new();

    public ColorSchemePreset() { }
    public ColorSchemePreset(int colorsCount) => Array.Fill(Colors = new Color[colorsCount], Color.White);
}
