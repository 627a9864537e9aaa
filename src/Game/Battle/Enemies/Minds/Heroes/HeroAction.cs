using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.Battle.Enemies;

/// Something that a hero does by himself, apart from the squad.
public abstract class HeroAction : TreeTask
{
    protected SharedHeroManagerClass HeroManager = null!;

    protected HeroManager Hero => HeroManager.Value;
    protected Transform Root => Hero.Transform;
    protected WalkingAgent Agent => Hero.NavMeshAgentController!.Agent;
    protected HeroAttackController AttackController => (HeroAttackController)Hero.AttackController;
    /// Null when there is nobody to fight.
    protected Transform? Target => AttackController.HasTarget ? AttackController.Target : null;

    protected static CharacterEvents CharacterEvents => ServicesHub.Instance.EventsService.CharacterEvents;
    protected static IHeroesGroupService Squad => ServicesHub.Instance.HeroesGroupService;
}
