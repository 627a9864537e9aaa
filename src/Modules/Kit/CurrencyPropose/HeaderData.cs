namespace Modules.Tarnlet.CurrencyPropose;

/// What the popup says for some currencies.
public class HeaderData
{
    public string text = "";
    public string[] types = [];
}
