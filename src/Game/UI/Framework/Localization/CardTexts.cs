using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Looks up the texts on cards.</summary>
public static class CardTexts
{
    const string CardDescriptionPostfix = "_CardDescription";

    public static string CardTitle(this ILocalizationProvider words, string cardId) => words.Get(cardId + "_card_title");
    public static string CardDescription(this ILocalizationProvider words, string cardId) => words.Get(cardId + CardDescriptionPostfix, cardId);

    public static string CardLevel(this ILocalizationProvider words, int level) => words.Get("Ui_CardLevel", level);
    public static string CardRarity(this ILocalizationProvider words, CardRarity rarity) => words.Get("CardRarity_" + rarity.ToString().ToLowerInvariant());
}
