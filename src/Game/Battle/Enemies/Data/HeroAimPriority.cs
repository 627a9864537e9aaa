using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Enemies;

public class HeroAimPriority
{
    public HeroAttackType HeroAttack;
    public int AimPriority;
}
