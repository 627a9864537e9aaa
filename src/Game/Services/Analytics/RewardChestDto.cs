using Newtonsoft.Json;

namespace Brakkel.Analytics;

/// The cards that came out of a chest, as analytics gets them.
public class RewardChestDto
{
    [JsonProperty("cards")]
    public Dictionary<string, int> Cards = [];

    /// Counts of the same card add up.
    public static RewardChestDto CreateChestDto(List<(string cardId, int count)> cards)
    {
        var dto = new RewardChestDto();
        foreach (var (cardId, count) in cards)
            dto.Cards[cardId] = dto.Cards.GetValueOrDefault(cardId) + count;
        return dto;
    }
}
