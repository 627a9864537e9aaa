using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>A booster that casts a spell on the enemies.</summary>
public sealed class MannaBooster : IBooster
{
    int countManna;
    int boosterLifeTime;
    int percentToDoubleManna;
    ProjectileSpell projectileSpell = new();
    float ultimateProgress;
    string vfxExplode = "";
    string useSoundKey = "";
    string damageZoneVfx = "";

    public int CountManna => countManna;
    public int BoosterLifeTime => boosterLifeTime;
    public int PercentToDoubleManna => percentToDoubleManna;
    public ProjectileSpell ProjectileSpell => projectileSpell;

    public IBooster Copy() => (IBooster)MemberwiseClone();

    public void Use()
    {
        projectileSpell.Initialize();
        projectileSpell.Use();
        ServicesHub.Instance.SoundService.PlaySound(useSoundKey, Vector3.Zero, showErrorIfNameIsNullOrEmpty: false);
    }

    /// <summary>Plays the effects at the position of an object that was hit.</summary>
    public void ShowVfx(SceneObject collided)
    {
        foreach (string vfx in (string[])[vfxExplode, damageZoneVfx])
            BoosterVfx.PlayInLevel(vfx, collided.Transform.Position);
    }
}
