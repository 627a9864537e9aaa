using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows what a chest can contain: its coins, and the number of cards of each rarity and in total.</summary>
static class ChestPromise
{
    /// <summary>Shows the smallest and largest number of coins, because the exact number is only drawn when the chest is opened.</summary>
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
