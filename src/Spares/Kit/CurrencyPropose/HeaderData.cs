namespace Modules.Tarnlet.CurrencyPropose;

/// <summary>The popup's header for certain currencies.</summary>
public class HeaderData
{
    public string text = "";
    public string[] types = [];
}
