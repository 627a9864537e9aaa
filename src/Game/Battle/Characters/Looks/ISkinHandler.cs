using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// A character's looks: where its parts are, and how it is painted.
public interface ISkinHandler
{
    Collider HitCollider { get; }
    /// Null when the skin is gone.
    Transform? TryGetSkinRoot();
    Transform EffectsRoot { get; }
    Transform CameraTarget { get; }
    /// The weapon's muzzle, or where a weapon would be.
    Transform BulletOrigin { get; }
    Transform CharacterCenter { get; }
    Transform HealthBarRoot { get; }
    Transform WeaponRoot { get; }
    void SetShield(float value);
    /// A word above the head.
    WorldText? TextBubble { get; }
    Transform GraphicRoot { get; }
    /// Switched by the enemy's behaviour.
    List<EffectPlayer> AdditionalEffects { get; }
    void Initialize(CharacterInfo info, ICharacterManager manager);
    void SpawnWeapon(string weaponId);
    void SetColor(Color color);
    void ResetOriginalColor();
    void AddFreeze(float value);
    void ToggleFakeShadow(bool isOn);
    void SetFreeze(float value);
    Weapon? GetWeapon { get; }
    bool OverrideNavMeshAgentRadius { get; }
    float NavMeshAgentRadius { get; }
    SceneObject DashVfxEffectContainer { get; }
    SceneObject DashRicochetVfxEffectContainer { get; }
    SceneObject? MannaTookVfxEffectContainer { get; }
    List<BullArrowIndicatorController> DashIndicators { get; }
    List<FigureRenderer> Renderers { get; }
    /// What all who change the character's paint write to, before it goes to the renderers.
    ref FigureLook RendererPropertyBlock { get; }
    Collider? TryGetMovementCollider();
}
