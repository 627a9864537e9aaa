using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Combat;

/// <summary>For a while, the first living hero attacks much faster, and the spell's effect is shown where any other character dies.</summary>
public sealed class BomberUltimate : SpellBase
{
    /// <summary>The share of the hero's attack speed that is added to it.</summary>
    float attackSpeedCoefficient = 1;
    float lifeTime = 5;

    ICharacterManager? characterManager;
    CompositeDisposable ultimateLifeTimeDisposable = [], vfxDisposable = [];
    /// <summary>The attack speed that has been added, or null when the ultimate isn't active.</summary>
    float? newAttackSpeed;

    public override bool CanUse() => FindCharacter() is not null;

    static ICharacterManager? FindCharacter() => ServicesHub.Instance.HeroesGroupService.Heroes.Find(static h => !h.StatsHandler.IsDead);

    /// <summary>Ends a previous use that is still active.</summary>
    public override void Initialize()
    {
        Dispose();
        (ultimateLifeTimeDisposable, vfxDisposable) = ([], []);
    }

    public override void Use()
    {
        if (FindCharacter() is not { } hero)
            return;
        characterManager = hero;
        newAttackSpeed = hero.StatsHandler.AttackSpeed * attackSpeedCoefficient;
        ChangeAttackSpeed(newAttackSpeed.Value);
        ServicesHub.Instance.EventsService.CharacterEvents.CharacterDied.Where(c => c != characterManager)
            .Subscribe(c => PlayVfxOnUse(c.Root.Transform, c.Root.Transform.Position)).AddTo(vfxDisposable);
        Streams.Timer(lifeTime).Subscribe(_ => End()).AddTo(ultimateLifeTimeDisposable);
    }

    void ChangeAttackSpeed(float change) => characterManager!.StatsHandler.ChangeCurrentStats(new() { atkSpeed = change }, areAdditive: true);

    void End()
    {
        vfxDisposable.Dispose();
        if (newAttackSpeed is { } added)
            ChangeAttackSpeed(-added);
        newAttackSpeed = null;
    }

    public override void Dispose()
    {
        ultimateLifeTimeDisposable.Dispose();
        End();
    }
}
