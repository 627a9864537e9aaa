using Brakkel.Battle.Combat;
using Brakkel.Battle.Effects;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Battle.Characters;

/// <summary>A hero or an enemy, as the rest of the game sees it.</summary>
public interface ICharacterManager
{
    bool IsHero { get; }
    /// <summary>Whether the enemy has finished appearing. Heroes don't aim at it before.</summary>
    bool IsSpawned { get; set; }
    /// <summary>Whether heroes may no longer aim at the character. Setting it raises an event even when the value doesn't change.</summary>
    bool IsBlocked { get; set; }
    /// <summary>Whether the hit that killed the character has impaled it. Reset when the spear that carries the body lets go of it.</summary>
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
    /// <summary>Shows that heroes aim at this enemy. Null for heroes.</summary>
    CharacterTargetVisualPresenter? CharacterTargetVisualPresenter { get; }
    NavMeshAgentAvoidancePriority NavMeshAgentAvoidancePriority { get; }
    NavMeshAgentController? NavMeshAgentController { get; }
    AnimationsController AnimationsController { get; }

    /// <summary>Adds a lasting effect and ends the previous one with the same name.</summary>
    void AddActiveEffect(string name, SceneObject effect);
    void StopActiveEffect(string name);
    /// <summary>Called once, when the enemy has finished appearing.</summary>
    void CompleteSpawn();
    /// <summary>Adds a health bar and returns it. Returns null for heroes, whose template already has one.</summary>
    HealthBarHandler? AddHealthBar();
    int AttackGroup { get; }
}
