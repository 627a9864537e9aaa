using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// What a chest promises: its coins, and how many cards of each rarity and together.
static class ChestPromise
{
    /// How many there are is only drawn when it is opened.
    public static void ShowCoins(SceneObject container, Label amount, ChestInfo chest, int chapter)
    {
        container.IsActive = chest.HasCurrencyMinMax(chapter, out int min, out int max);
        amount.Text = min < max ? $"{min}–{max}" : $"{max}";
    }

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
