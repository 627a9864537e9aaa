using Brakkel.Engine;

namespace Modules.DevMenu;

public class MaterialAdapter
{
    public Material? material;
    /// <summary>The names of the colours in this material, in the order of the material set.</summary>
    public List<string> shaderParams = [];
}
