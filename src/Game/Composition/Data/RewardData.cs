using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Composition;

/// One reward of any kind.
public class RewardData
{
    public const char SplitCharacter = '_';

    public RewardType Type;
    /// What of that kind: the name of a currency or a rarity, or the id of a card, a chest or a season.
    public string Subtype = "";
    public int Count;
    public Sprite? AlternativeIcon;
    public string? AlternativeLabel;

    public ECurrencyType SubtypeAsCurrency => Enum.Parse<ECurrencyType>(Subtype);
    public CardRarity SubtypeAsCardRarity => Enum.Parse<CardRarity>(Subtype);

    /// From a text like "Currency_Soft"; null where it names no kind.
    public static RewardData? Create(string rewardText, int count, Sprite? alternativeIcon = null)
    {
        string[] parts = rewardText.Split(SplitCharacter, 2);
        if (!Enum.TryParse<RewardType>(parts[0], ignoreCase: true, out var type))
        {
            Log.Error("Cant parse reward type " + parts[0]);
            return null;
        }
        return new() { Type = type, Subtype = parts.Length > 1 ? parts[1] : "", Count = count, AlternativeIcon = alternativeIcon };
    }
}
