using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// How many cards a chest promises, of each rarity and together.
static class ChestPromise
{
    public static void ShowCardRarityContainers(
        Dictionary<CardRarity, UiViewCardRarityAmount> amounts, Label? total, Dictionary<CardRarity, int> counts, ILocalizationProvider words)
    {
        foreach (var (rarity, amount) in amounts)
        {
            amount.Show(counts.ContainsKey(rarity));
            amount.CardAmount.Text = $"{counts.GetValueOrDefault(rarity)}";
            amount.RarityText.Text = words.CardRarity(rarity);
        }
        total.Write($"x{amounts.Keys.Sum(counts.GetValueOrDefault)}");
    }
}
