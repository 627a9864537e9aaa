using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Composition;

/// <summary>A reward of any kind.</summary>
public class RewardData : IWholeContent
{
    public const char SplitCharacter = '_';

    public RewardType Type;
    /// <summary>What exactly is given: the name of a currency or a rarity, or the id of a card, a chest or a season.</summary>
    public string Subtype = "";
    [AtLeast(0)] public int Count;
    public Sprite? AlternativeIcon;
    public string? AlternativeLabel;

    public ECurrencyType SubtypeAsCurrency => Enum.Parse<ECurrencyType>(Subtype);
    public CardRarity SubtypeAsCardRarity => Enum.Parse<CardRarity>(Subtype);

    /// <summary>Creates a reward from a text such as "Currency_Soft". Returns null when the text names no known type.</summary>
    public static RewardData? Create(string rewardText, int count, Sprite? alternativeIcon = null)
    {
        var reward = Parse(rewardText, count);
        if (reward is null)
            Log.Error("Cant parse reward type " + rewardText.Split(SplitCharacter)[0]);
        else
            reward.AlternativeIcon = alternativeIcon;
        return reward;
    }

    internal static RewardData? Parse(string rewardText, int count)
    {
        string[] parts = rewardText.Split(SplitCharacter, 2);
        return Enum.TryParse<RewardType>(parts[0], ignoreCase: true, out var type) ? new() { Type = type, Subtype = parts.Length > 1 ? parts[1] : "", Count = count } : null;
    }

    /// <summary>Checks that the subtype exists. What it must name depends on the type.</summary>
    public string? FindFault() => Type switch
    {
        RewardType.Currency => Enum.IsDefined(typeof(ECurrencyType), Subtype) ? null : $"There is no currency '{Subtype}'.",
        RewardType.CardPackRarity => Enum.IsDefined(typeof(CardRarity), Subtype) ? null : $"There is no rarity '{Subtype}'.",
        RewardType.Hero => Known.FindFault(Named.Hero, Subtype),
        RewardType.Spell => Known.FindFault(Named.Spell, Subtype),
        RewardType.Chest => Known.FindFault(Named.Chest, Subtype),
        _ => null,
    };
}
