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

    public static string[] AllEffectsIds => ["None", .. DataHub.Instance.Vfx.Ids];
}
