using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>The settings of one kind of character. Heroes and enemies override most of them with fields of their own.</summary>
public abstract class CharacterInfo : DataAsset
{
    /// <summary>The character's behaviour tree, or null when it has none.</summary>
    public ICharacterBehaviorSkill? BehaviorSkill;
    CharacterSoundInfo soundInfo = new();
    Stats baseStats;
    float rbMass = 1;
    float rbDrag = 1;
    float rbAngularDrag = 1;
    float attackRadius = 10;
    float pushDistanceMultiplier = 1;
    bool canAttackBehindWalls;
    Vector3 colliderOffsets;
    bool isPierceable;
    float attackDistance;
    float firstAttackTimerMultiplier = 1;
    [Names(Named.Weapon)] string defaultWeaponId = "";
    float attackPredictionCoeff;
    CharacterVfxsInfo? characterVfxsInfo;
    float vfxsScalingMultiplier = 1;
    float characterSizeFactor;
    CharacterMessagesInfo? characterMessagesInfo;
    bool lockRotationOnDeath;
    bool fakeDeathAnimation;
    float desaturateTime;
    float maxDesaturate;
    bool isDesaturateEnabled;
    bool showHpBar;
    bool hideSkinAfterDie;
    bool waitMovementStateChanged;

    public CharacterSoundInfo SoundInfo => soundInfo;
    public virtual Stats BaseStats { get => baseStats; set => baseStats = value; }
    public virtual float RbMass => rbMass;
    public virtual float RbDrag => rbDrag;
    public virtual float RbAngularDrag => rbAngularDrag;
    public virtual float AttackRadius { get => attackRadius; set => attackRadius = value; }
    public virtual float PushDistanceMultiplier => pushDistanceMultiplier;
    public virtual bool CanAttackBehindWalls => canAttackBehindWalls;
    public virtual Vector3 ColliderOffsets => colliderOffsets;
    public virtual bool IsPierceable => isPierceable;
    public virtual float AttackDistance { get => attackDistance; set => attackDistance = value; }
    public virtual float FirstAttackTimerMultiplier { get => firstAttackTimerMultiplier; set => firstAttackTimerMultiplier = value; }
    public virtual string DefaultWeaponId { get => defaultWeaponId; set => defaultWeaponId = value; }
    public virtual float AttackPredictionCoeff => attackPredictionCoeff;
    public virtual CharacterVfxsInfo? CharacterVfxsInfo => characterVfxsInfo;
    public virtual float VfxsScalingMultiplier => vfxsScalingMultiplier;
    public virtual float CharacterSizeFactor { get => characterSizeFactor; set => characterSizeFactor = value; }
    public virtual CharacterMessagesInfo? CharacterMessagesInfo => characterMessagesInfo;
    public virtual bool LockRotationOnDeath => lockRotationOnDeath;
    public virtual bool FakeDeathAnimation => fakeDeathAnimation;
    public virtual float DesaturateTime => desaturateTime;
    public virtual float MaxDesaturate => maxDesaturate;
    public virtual bool IsDesaturateEnabled => isDesaturateEnabled;
    public virtual bool ShowHpBar => showHpBar;
    public virtual bool HideSkinAfterDie => hideSkinAfterDie;
    public virtual bool WaitMovementStateChanged => waitMovementStateChanged;
}
