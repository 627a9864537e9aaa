using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>A character's visible body: the places on it, its colours and its weapon.</summary>
public interface ISkinHandler
{
    Collider HitCollider { get; }
    /// <summary>Returns the root of the skin, or null when the skin has been destroyed.</summary>
    Transform? TryGetSkinRoot();
    Transform EffectsRoot { get; }
    Transform CameraTarget { get; }
    /// <summary>The place where shots start: the weapon's muzzle, or where a weapon would be when there is none.</summary>
    Transform BulletOrigin { get; }
    Transform CharacterCenter { get; }
    Transform HealthBarRoot { get; }
    Transform WeaponRoot { get; }
    void HopFrom(Vector3 place);
    void SetShield(float value);
    /// <summary>The text above the head, or null when the character has none.</summary>
    WorldText? TextBubble { get; }
    Transform GraphicRoot { get; }
    /// <summary>The effects that the enemy's behaviour starts and stops.</summary>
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
    /// <summary>The colours and surface effects of the character's figure. Changes are shown at once.</summary>
    ref FigureLook RendererPropertyBlock { get; }
    Collider? TryGetMovementCollider();
}
