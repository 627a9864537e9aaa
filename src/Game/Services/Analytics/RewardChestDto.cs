using Newtonsoft.Json;

namespace Brakkel.Analytics;

/// <summary>The cards from a chest, in the form in which they are sent to analytics.</summary>
public class RewardChestDto
{
    [JsonProperty("cards")]
    public Dictionary<string, int> Cards = [];

    /// <summary>Adds up the counts of the same card.</summary>
    public static RewardChestDto CreateChestDto(List<(string cardId, int count)> cards)
    {
        var dto = new RewardChestDto();
        foreach (var (cardId, count) in cards)
            dto.Cards[cardId] = dto.Cards.GetValueOrDefault(cardId) + count;
        return dto;
    }
}
