using Brakkel.Engine;

namespace Modules.Tarnlet.CurrencyPropose;

/// A bundle that may be proposed, and its picture.
public class ProposeRewardData
{
    /// Of the store's item.
    public string id = "";
    public Sprite? uiSprite;
}
