using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.UI;
using R3;

namespace Brakkel.Battle.Characters;

/// Shows how hard an enemy is hit: one number, to which quick hits are added.
sealed class EnemyDamageNumbers
{
    readonly EnemyManager enemy;
    IngameDamageValue? number;

    public EnemyDamageNumbers(EnemyManager manager)
    {
        enemy = manager;
        ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged
            .Where(d => d.Target == enemy && d.Damage >= 1 && !enemy.EnemyInfo.HideDamageValues).Subscribe(Show).AddTo(enemy);
    }

    void Show(CharacterDamagedInfo hit)
    {
        // The body may vanish; its last number stays.
        bool isLethal = enemy.StatsHandler.Health - hit.Damage < 1;
        if (number.Exists() && number.Owner == enemy.Root)
        {
            if (isLethal)
                number.Transform.SetParent(null);
            number.UpdateValue(hit.Damage);
            return;
        }
        var parent = isLethal ? null : enemy.SkinHandler.TryGetSkinRoot();
        parent ??= ServicesHub.Instance.LevelService.ActiveLevelController?.LevelChildContainer;
        number = ServicesHub.Instance.VfxService.PlayVFX(enemy.EnemyInfo.CharacterVfxsInfo?.GetIdPathByType(VfxType.DamageValue), parent,
            enemy.SkinHandler.HealthBarRoot.Position, Quaternion.Identity, localScale: Vector3.One)?.GetComponent<IngameDamageValue>();
        if (number.Exists())
            number.SetValue(enemy.Root, hit.Damage, hit.Force);
    }
}
