using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

public class IconSettings : DataAsset
{
    public List<CurrencySprite> CurrencySprites = [];
    /// <summary>The icon on goods that the player gets for watching an advert.</summary>
    public Sprite? IconVideo;
    Sprite? iconQuestionMarkForFakeHeroCards;
    Sprite? iconQuestionMarkForFakeSpellCards;
    Sprite? iconRandomCardIcon;
    Sprite? battlePassIcon;
    Sprite? noAdsIcon;
    Dictionary<CardRarity, Sprite> cardRarityBackFlags = [];

    public Sprite? IconQuestionMarkForFakeHeroCards => iconQuestionMarkForFakeHeroCards;
    public Sprite? IconQuestionMarkForFakeSpellCards => iconQuestionMarkForFakeSpellCards;
    public Sprite? BattlePassIcon => battlePassIcon;

    public Sprite? GetCurrencyIcon(ECurrencyType type)
    {
        if (Find(type) is { } found)
            return found.Sprite;
        Log.Error("IconSettings error currency sprite not found " + type);
        return null;
    }

    public Sprite? GetCurrencySingleIcon(ECurrencyType type) => Find(type)?.SingleSprite;
    public Sprite? GetCurrencyShopIcon(ECurrencyType type) => Find(type)?.ShopSprite;
    public Sprite? GetRandomCardIcon() => iconRandomCardIcon;
    public Sprite? GetNoAdsIcon() => noAdsIcon;
    public Sprite GetBackgroundCardFlag(CardRarity squadCardRarity) => cardRarityBackFlags[squadCardRarity];

    CurrencySprite? Find(ECurrencyType type) => CurrencySprites.Find(s => s.Type == type);
}
