using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>Materials that share the same colours, although each material may have its own names for them.</summary>
public class MaterialSet
{
    public List<MaterialAdapter> adapters = [];
    /// <summary>The display name of each colour. If it is empty, the first name found in the materials is shown instead.</summary>
    public List<string> displayParams = [];

    public List<string> DisplayNames => [.. displayParams.Select((name, i) => name.Length > 0 ? name
        : adapters.Where(a => i < a.shaderParams.Count).Select(a => a.shaderParams[i]).FirstOrDefault(static p => p.Length > 0, ""))];

    public IEnumerable<Material> Materials => adapters.Select(static a => a.material).OfType<Material>();

    /// <summary>For tools that edit schemes. Adjusts the number of colours to the material that has the most.</summary>
    public void RecalculateDisplayParams(ColorScheme scheme, Target target)
    {
        int count = adapters.Select(static a => a.shaderParams.Count).DefaultIfEmpty().Max();
        while (displayParams.Count < count)
        {
            displayParams.Add("");
            scheme.AddParamToTarget(target);
        }
        while (displayParams.Count > count)
        {
            displayParams.RemoveAt(displayParams.Count - 1);
            scheme.RemoveParamFromTarget(target);
        }
    }
}
