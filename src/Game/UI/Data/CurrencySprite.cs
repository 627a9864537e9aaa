using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// The pictures of a currency: in general, of a single piece, and on goods.
public class CurrencySprite
{
    public ECurrencyType Type;
    public Sprite? Sprite, SingleSprite, ShopSprite;
}
