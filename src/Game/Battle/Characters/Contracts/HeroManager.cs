namespace Brakkel.Battle.Characters;

public class HeroManager : CharacterManager
{
    public override bool IsHero => true;
    public override NavMeshAgentAvoidancePriority NavMeshAgentAvoidancePriority => NavMeshAgentAvoidancePriority.Heroes;

    /// With the stats of its card's level.
    public void Initialize(HeroInfo info, SkinHandler skin, Stats stats) => Initialize(info, attackGroup: 0);
}
