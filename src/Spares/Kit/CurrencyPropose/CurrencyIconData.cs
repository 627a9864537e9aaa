using Brakkel.Engine;

namespace Modules.Tarnlet.CurrencyPropose;

/// <summary>The elements of a shop cell that show one currency.</summary>
public class CurrencyIconData
{
    public string type = "";
    /// <summary>The parent of these elements, which is hidden when the bundle doesn't contain the currency.</summary>
    public SceneObject? dataRoot;
    /// <summary>The position of the icon.</summary>
    public Transform? root;
    public Label? amount;
}
