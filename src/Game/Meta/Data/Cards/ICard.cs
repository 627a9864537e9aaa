using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>What is shown of a card, whatever kind it is.</summary>
public interface ICard
{
    string Id { get; }
    CardRarity Rarity { get; }
    Sprite? Icon { get; }
    Sprite? RewardBigIcon { get; }
    string Name { get; }
    string Description { get; }
    int SortOrder { get; }
}
