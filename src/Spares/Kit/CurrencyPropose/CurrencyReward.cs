namespace Modules.Tarnlet.CurrencyPropose;

public class CurrencyReward
{
    public string type = "";
    public float amount;

    public string UiRewardText => amount.ToShortFormat();
}
