using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

public class WeaponInfo : DataAsset
{
    Stats stats;
    IAttackSkill? attackSkill;
    int clipsCount;
    bool fullReload;
    bool actionReloading;
    float clipReloadTime;
    float clipPerShot;
    string shootEffect = "";

    public Stats Stats => stats;
    public IAttackSkill? AttackSkill => attackSkill;
    public int ClipsCount => clipsCount;
    public bool FullReload => fullReload;
    public bool ActionReloading => actionReloading;
    public float ClipReloadTime => clipReloadTime;
    public float ClipPerShot => clipPerShot;
    public string ShootEffect => shootEffect;

    /// Takes a shot's speed and range from the row of the hero who carries it. Every hero with this weapon has them then.
    public void SetRemoteData(CharacterRemoteData data)
    {
        if (attackSkill is RangeAttackSkill shot)
            (shot.BulletSpeed, shot.BulletRange) = (data.bulletSpeed, data.bulletRange);
    }

    public static string[] AllEffectsIds => ["None", .. DataHub.Instance.Vfx.Ids];
}
