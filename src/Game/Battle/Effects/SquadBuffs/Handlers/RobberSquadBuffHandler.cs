using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Increases the damage that huge enemies take. Only affects enemies that appear after the buff was picked.</summary>
public sealed class RobberSquadBuffHandler : ISquadBuffHandler
{
    RobberSquadBuff? robberSquadBuff;

    public RobberSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.OnSpawnEnemy.Subscribe(OnEnemySpawned);

    void OnEnemySpawned(ICharacterManager enemy)
    {
        if (robberSquadBuff is not null && enemy.CharacterInfo is EnemyInfo { IsHugeEnemy: true })
            enemy.StatsHandler.ResetDamageFilter(new HugeEnemyDamageFilter(robberSquadBuff.DamageCoefficient * 0.01f + 1));
    }

    public void ApplyBuff(SquadBuffBase entry) => robberSquadBuff = (RobberSquadBuff)entry;
    public void Reset() => robberSquadBuff = null;
}
