using Brakkel.Meta;

namespace Brakkel.Battle.Characters;

public class FactionDamageBonus
{
    public CardRarity HeroRarity;
    public int DamageBonusPercent;
}
