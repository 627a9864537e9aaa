using Brakkel.Engine;

namespace Modules.DevMenu;

public class MaterialAdapter
{
    public Material? material;
    /// What the material calls its colours, in the set's order.
    public List<string> shaderParams = [];
}
