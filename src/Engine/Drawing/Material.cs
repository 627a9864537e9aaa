namespace Brakkel.Engine;

/// Colours by name, shared by everything that is painted with them: changed here, they change everywhere at once.
public sealed class Material : DataAsset
{
    Dictionary<string, Color> colors = [];

    /// White where there is none.
    public Color GetColor(string name) => colors.GetValueOrDefault(name, Color.White);
    public void SetColor(string name, Color color) => colors[name] = color;
}
