using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class MaterialSchemeAdapter : SchemeAdapter
{
    /// <summary>The names of the colours in the material.</summary>
    string[] shaderProperties = [];

    public IReadOnlyList<string> ShaderProperties => shaderProperties;
    public override int ColorsCount => shaderProperties.Length;

    public override void SetColor(object? target, Color[] colors)
    {
        if (target is Material material)
            for (int i = 0; i < Math.Min(colors.Length, shaderProperties.Length); i++)
                material.SetColor(shaderProperties[i], colors[i]);
    }

    public override Color[] GetColor(object? target) => target is Material material ? Array.ConvertAll(shaderProperties, material.GetColor) : [];
    public override string GetColorFieldNameByIndex(int index) => shaderProperties.ElementAtOrDefault(index) ?? "";
}
