using Brakkel.Engine;

namespace Modules.Tarnlet.CurrencyPropose;

/// <summary>A store bundle that may be offered, and its picture.</summary>
public class ProposeRewardData
{
    /// <summary>The identifier of the store item.</summary>
    public string id = "";
    public Sprite? uiSprite;
}
