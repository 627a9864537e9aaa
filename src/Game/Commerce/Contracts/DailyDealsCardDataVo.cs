using Brakkel.Meta;

namespace Brakkel.Commerce;

public class DailyDealsCardDataVo
{
    public string CardId = "";
    public int Count;
    public CurrencyVo? Price;
    public int Level;
    public bool IsBought;
}
