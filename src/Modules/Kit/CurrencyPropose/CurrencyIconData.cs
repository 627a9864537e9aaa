using Brakkel.Engine;

namespace Modules.Tarnlet.CurrencyPropose;

/// Where a cell shows one currency.
public class CurrencyIconData
{
    public string type = "";
    /// All that is seen of it.
    public SceneObject? dataRoot;
    /// The icon's place.
    public Transform? root;
    public Label? amount;
}
