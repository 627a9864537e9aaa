namespace Brakkel.Modes;

public class BattlePassSale
{
    int dayFromActivation;
    string productId = "";

    public int DayFromActivation => dayFromActivation;
    public string ProductId => productId;

    public BattlePassSale() { }
    public BattlePassSale(int dayFromActivation, string productId) => (this.dayFromActivation, this.productId) = (dayFromActivation, productId);
}
