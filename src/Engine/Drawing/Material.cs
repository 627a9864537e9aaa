namespace Brakkel.Engine;

/// <summary>Named colours, shared by everything that is drawn with them: a change takes effect everywhere at once.</summary>
public sealed class Material : DataAsset
{
    Dictionary<string, Color> colors = [];

    /// <summary>Returns white when there is no colour with this name.</summary>
    public Color GetColor(string name) => colors.GetValueOrDefault(name, Color.White);
    public void SetColor(string name, Color color) => colors[name] = color;
}
