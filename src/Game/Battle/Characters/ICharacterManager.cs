using Brakkel.Battle.Combat;
using Brakkel.Battle.Effects;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Battle.Characters;

/// A hero or an enemy, as everybody else sees it.
public interface ICharacterManager
{
    bool IsHero { get; }
    /// An enemy's appearance is over.
    bool IsSpawned { get; set; }
    /// Aiming holds it in place. Setting it is told to all, whatever it was before.
    bool IsBlocked { get; set; }
    /// The blow that killed it has pinned it.
    bool IsImpaled { get; set; }
    SceneObject Root { get; }
    Collider HitCollider { get; }
    Collider? MovementCollider { get; }
    CharacterSoundInfo SoundInfo { get; }
    IStatsHandler StatsHandler { get; }
    IMovementController MovementController { get; }
    IAttackController AttackController { get; }
    ISkinHandler SkinHandler { get; }
    IBuffsHandler BuffsHandler { get; }
    ICharacterAppearHandler CharacterAppearHandler { get; }
    ICharacterBehaviorSkillController BehaviorSkillController { get; }
    IRagdollSwitcher RagdollSwitcher { get; }
    RotationController RotationController { get; }
    CharacterInfo CharacterInfo { get; }
    /// Enemies only.
    CharacterTargetVisualPresenter? CharacterTargetVisualPresenter { get; }
    NavMeshAgentAvoidancePriority NavMeshAgentAvoidancePriority { get; }
    NavMeshAgentController? NavMeshAgentController { get; }
    AnimationsController AnimationsController { get; }

    /// Ends the effect that runs under the same name.
    void AddActiveEffect(string name, SceneObject effect);
    void StopActiveEffect(string name);
    /// Called once, when it has appeared.
    void CompleteSpawn();
    /// Null for those whose template has a bar of its own.
    HealthBarHandler? AddHealthBar();
    int AttackGroup { get; }
}
