using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives heroes a chance to dodge the shots of enemies. This includes enemies that appear later.</summary>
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

    /// <summary>Sets the chance on the enemy, because the shooter decides at each shot whether it is dodged.</summary>
    void CharacterEventsOnEnemiesSpawned(ICharacterManager enemy)
    {
        if (faunSquadBuff is not null)
            enemy.AttackController.SetChanceDodgeDamagePercent(faunSquadBuff.PercentDodgeAttack);
    }

    public void Reset() => faunSquadBuff = null;
}
