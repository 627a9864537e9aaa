using Brakkel.Battle.Characters;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives enemies that appear from now on a chance to drop twice the mana.</summary>
public sealed class WizardSquadBuffHandler : ISquadBuffHandler
{
    const int Multiplier = 2;
    WizardSquadBuff? wizardSquadBuff;

    public WizardSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.OnSpawnEnemy.Subscribe(OnEnemiesSpawned);

    void OnEnemiesSpawned(ICharacterManager spawned)
    {
        if (wizardSquadBuff is not null && spawned is EnemyManager enemy)
            enemy.DropCharacterLoot.SetCountMultiplier(wizardSquadBuff.PercentTake2XManna * 0.01f, Multiplier);
    }

    public void ApplyBuff(SquadBuffBase entry) => wizardSquadBuff = (WizardSquadBuff)entry;
    public void Reset() => wizardSquadBuff = null;
}
