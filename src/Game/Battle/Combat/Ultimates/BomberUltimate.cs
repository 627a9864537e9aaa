using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Combat;

/// For a while the first hero attacks much faster, and everybody who falls goes with a bang.
public sealed class BomberUltimate : SpellBase
{
    /// So much of the attack speed is added.
    float attackSpeedCoefficient = 1;
    float lifeTime = 5;

    ICharacterManager? characterManager;
    CompositeDisposable ultimateLifeTimeDisposable = [], vfxDisposable = [];
    /// What was added, while it lasts.
    float? newAttackSpeed;

    public override bool CanUse() => FindCharacter() is not null;

    static ICharacterManager? FindCharacter() => ServicesHub.Instance.HeroesGroupService.Heroes.Find(static h => !h.StatsHandler.IsDead);

    /// One that still runs ends here.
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
