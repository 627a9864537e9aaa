namespace Brakkel.Meta;

public interface ICardUpgrade
{
    int Money { get; }
    int Shards { get; }
    int Power { get; }
}
