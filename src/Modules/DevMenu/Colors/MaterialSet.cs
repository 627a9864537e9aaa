using Brakkel.Engine;

namespace Modules.DevMenu;

/// Materials that get the same colours, each under names of its own.
public class MaterialSet
{
    public List<MaterialAdapter> adapters = [];
    /// One for each colour; an empty one takes the name that the first material gives it.
    public List<string> displayParams = [];

    public List<string> DisplayNames => [.. displayParams.Select((name, i) => name.Length > 0 ? name
        : adapters.Where(a => i < a.shaderParams.Count).Select(a => a.shaderParams[i]).FirstOrDefault(static p => p.Length > 0, ""))];

    public IEnumerable<Material> Materials => adapters.Select(static a => a.material).OfType<Material>();

    /// For who writes schemes: as many colours as the material with the most.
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
