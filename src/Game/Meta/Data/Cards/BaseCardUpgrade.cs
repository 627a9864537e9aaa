namespace Brakkel.Meta;

/// <summary>What a card's level costs, and the power that it gives.</summary>
public class BaseCardUpgrade : ICardUpgrade
{
    int money, shards, power;

    public int Money { get => money; set => money = value; }
    public int Shards { get => shards; set => shards = value; }
    public int Power { get => power; set => power = value; }
}
