using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Characters;

/// Keeps a hero unhurt for a moment after each hit, and for longer when the squad is revived.
public sealed class CharacterInvincibilityHandler : Component
{
    IStatsHandler statsHandler = null!;
    IEventsService? eventsService;
    ICharacterManager manager = null!;
    ShareTween? invincibilityTween;

    public void Initialize(ICharacterManager characterManager, IStatsHandler stats, IEventsService events)
    {
        (manager, statsHandler, eventsService) = (characterManager, stats, events);
        // Heard before the stats hear it: the restored health is safe at once.
        events.CharacterEvents.CharacterHPRestore.Subscribe(_ =>
        {
            if (manager.IsHero)
                SetCharacterInvincible(DataHub.Instance.GameTimings.AfterDeathImmunityTimer, shouldShowShield: true);
        }).AddTo(this);
        if (IsWorking)
            WhenEnabled();
    }

    /// The hero sleeps between his making and the fight, so this is done again each time he wakes.
    protected override void WhenEnabled()
    {
        if (eventsService is null)
            return;
        eventsService.CharacterEvents.OnHealthChanged -= OnHealthChanged;
        eventsService.CharacterEvents.OnHealthChanged += OnHealthChanged;
    }

    protected override void WhenDisabled()
    {
        if (eventsService is not null)
            eventsService.CharacterEvents.OnHealthChanged -= OnHealthChanged;
    }

    void OnHealthChanged(int amount, int health, object sender, bool isCritical, DamageType damageType)
    {
        if (amount < 0 && sender == manager)
            SetCharacterInvincible(DataHub.Instance.GameTimings.AfterHitImmunityTimer, shouldShowShield: false);
    }

    /// In real time. The longer of two times holds. Nothing here shows a shield.
    public void SetCharacterInvincible(float time, bool shouldShowShield)
    {
        if (invincibilityTween is { IsRunning: true } running)
        {
            if (running.Duration - running.Elapsed > time)
                return;
            running.Complete();
        }
        statsHandler.IsInvincible = true;
        invincibilityTween ??= Tweens.After(time, () => statsHandler.IsInvincible = false, realTime: true).TiedTo(this);
        invincibilityTween.Restart(time);
    }
}
