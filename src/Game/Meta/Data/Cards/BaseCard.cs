using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

public class BaseCard : ICard
{
    [Names(Named.Text, "{0}_card_title"), Names(Named.Text, "{0}_CardDescription")] protected string id = "";
    protected CardRarity rarity;
    protected Sprite? icon;
    protected string name = "";
    protected string description = "";
    protected Sprite? rewardIcon;

    public string Id => id;
    public CardRarity Rarity { get => rarity; set => rarity = value; }
    public Sprite? Icon { get => icon; set => icon = value; }
    public Sprite? RewardBigIcon => rewardIcon;
    public string Name => name;
    public string Description => description;
    public int SortOrder => 0;
}
