using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>The icons of a currency: the general one, one for a single piece, and one for goods in the shop.</summary>
public class CurrencySprite
{
    public ECurrencyType Type;
    public Sprite? Sprite, SingleSprite, ShopSprite;
}
