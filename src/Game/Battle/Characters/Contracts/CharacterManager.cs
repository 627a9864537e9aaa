using Brakkel.Battle.Combat;
using Brakkel.Battle.Effects;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Battle.Characters;

/// Sits on the root of every hero and enemy. It makes the character's parts, in order, and wakes them.
public abstract class CharacterManager : Component, ICharacterManager
{
    /// In the order in which they are enabled; one that a character lacks is null.
    readonly List<ICharacterComponent?> components = [];

    public virtual bool IsHero => false;
    public bool IsSpawned { get; set; }
    public bool IsBlocked { get; set; }
    public bool IsImpaled { get; set; }
    public SceneObject Root => SceneObject;
    public Collider HitCollider => SkinHandler.HitCollider;
    public Collider? MovementCollider => SkinHandler.TryGetMovementCollider();
    public CharacterSoundInfo SoundInfo => CharacterInfo.SoundInfo;
    public IStatsHandler StatsHandler { get; protected set; } = null!;
    public IMovementController MovementController { get; protected set; } = null!;
    public IAttackController AttackController { get; protected set; } = null!;
    public ISkinHandler SkinHandler { get; protected set; } = null!;
    public IBuffsHandler BuffsHandler { get; protected set; } = null!;
    public ICharacterAppearHandler CharacterAppearHandler { get; protected set; } = null!;
    public ICharacterBehaviorSkillController BehaviorSkillController { get; protected set; } = null!;
    public IRagdollSwitcher RagdollSwitcher { get; protected set; } = null!;
    public RotationController RotationController { get; protected set; } = null!;
    public CharacterInfo CharacterInfo { get; protected set; } = null!;
    public CharacterTargetVisualPresenter? CharacterTargetVisualPresenter { get; protected set; }
    public virtual NavMeshAgentAvoidancePriority NavMeshAgentAvoidancePriority => NavMeshAgentAvoidancePriority.None;
    public NavMeshAgentController? NavMeshAgentController { get; protected set; }
    public AnimationsController AnimationsController { get; protected set; } = null!;
    public int AttackGroup { get; private set; }

    protected void Initialize(CharacterInfo info, int attackGroup) => (CharacterInfo, AttackGroup) = (info, attackGroup);

    /// Shows the character. Called one frame after it was placed.
    public void Enable()
    {
        if (!this.Exists())
            return;
        Root.IsActive = true;
        ICharacterComponent? last = null;
        foreach (var component in components)
        {
            if (component is null)
                Log.Error($"Can't enable character component. Last enabled: {last}");
            component?.Enable();
            last = component;
        }
    }

    public void AddActiveEffect(string name, SceneObject effect) => throw new NotImplementedException();
    public void StopActiveEffect(string name) => throw new NotImplementedException();
    public virtual void CompleteSpawn() { }
    public virtual HealthBarHandler? AddHealthBar() => null;
}
