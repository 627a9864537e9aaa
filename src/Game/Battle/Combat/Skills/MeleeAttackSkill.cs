using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Strikes everybody who stands close before the attacker.
public sealed class MeleeAttackSkill : IAttackSkill
{
    /// Degrees of the whole sector.
    float splashAngle;
    float attackCheckRange;
    PushParameters? pushParameters;
    /// Of the strike's middle, as the attacker sees it.
    Vector3 offset;
    bool debugCreatePrimitiveInAttackPoint;
    string applyPositionVfxType = "";

    ICharacterManager characterManager = null!;

    public float AttackCheckRange => attackCheckRange;

    public string Id => "MeleeAttackSkill";
    public bool CanRicochet { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool CanGoThrough { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool CanBeUsedWithoutTarget => false;
    public bool ShouldGroupAttack => false;

    public static string[] VfxTypes => DataHub.Instance.Vfx.Ids;

    public IAttackSkill Copy() => (MeleeAttackSkill)MemberwiseClone();
    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender) => characterManager = sender;
    public void Dispose() { }

    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName)
    {
        // Not from the weapon: its tip swings wide, and whoever stands close would be behind it.
        var attackPoint = characterManager.SkinHandler.CharacterCenter.Position + characterManager.Root.Transform.TransformDirection(offset);
        if (debugCreatePrimitiveInAttackPoint)
            MarkPoint(attackPoint);
        if (SectorSplash.Strike(characterManager, attackPoint, attackCheckRange, layer, splashAngle, damage, isCritical, pushParameters))
            PlayVfx(attackPoint);
    }

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group) => throw new NotImplementedException();

    void PlayVfx(Vector3 position) => ServicesHub.Instance.VfxService.PlayVFX(applyPositionVfxType, characterManager.Root.Transform, position, checkAll: true);

    static void MarkPoint(Vector3 at)
    {
        var mark = new SceneObject("Attack point");
        mark.Transform.Position = at;
        mark.AddComponent<WorldText>().Text = "x";
        Scenery.Destroy(mark, 2);
    }
}
