namespace Brakkel.Battle.Loot;

/// <summary>The paths of the templates of everything that enemies drop.</summary>
public static class Loots
{
    public const string Root = "Prefabs/Loots/";
    public const string ManaCrystal = Root + "Loots_Potion";
    /// <summary>A mana crystal from a drop that was multiplied by chance.</summary>
    public const string ManaCrystalX2 = Root + "Loots_Potion_Bonus";
    public const string Cup = Root + "Loots_Cup";
    public const string SoftMoney = Root + "Loots_Coin";
}
