using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// Heroes may dodge the shots of enemies, of those who are there and of those who will come.
public sealed class FaunSquadBuffHandler : ISquadBuffHandler
{
    readonly IEnemyService enemyService = ServicesHub.Instance.EnemyService;
    FaunSquadBuff? faunSquadBuff;

    public FaunSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.OnSpawnEnemy.Subscribe(CharacterEventsOnEnemiesSpawned);

    public void ApplyBuff(SquadBuffBase entry)
    {
        faunSquadBuff = (FaunSquadBuff)entry;
        foreach (var enemy in enemyService.Enemies)
            if (IsEnemySuitableToSetDodgeParam(enemy))
                CharacterEventsOnEnemiesSpawned(enemy);
    }

    static bool IsEnemySuitableToSetDodgeParam(ICharacterManager enemy) =>
        enemy is not EnemyManager { IsEnemyDead: true } && enemy.AttackController.GetAttackSkill() is RangeAttackSkill;

    /// It is the enemy who draws, at every shot.
    void CharacterEventsOnEnemiesSpawned(ICharacterManager enemy)
    {
        if (faunSquadBuff is not null)
            enemy.AttackController.SetChanceDodgeDamagePercent(faunSquadBuff.PercentDodgeAttack);
    }

    public void Reset() => faunSquadBuff = null;
}
