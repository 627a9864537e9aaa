using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Characters;

/// Counts kills in quick succession, by whomever; each makes its hero hit harder while the combo lasts.
public sealed class ComboCounter : IDisposable
{
    readonly ComboData comboData;
    readonly IEventsService eventsService;
    readonly CompositeDisposable disposables = [];
    IStatsHandler stats = null!;
    int currentComboNumber;
    /// Negative when no combo runs.
    float currentTime;

    public ComboCounter(ComboData data, IEventsService events)
    {
        (comboData, eventsService) = (data, events);
        events.CharacterEvents.CharacterDied.Where(static c => c is EnemyManager).Subscribe(_ => OnEnemyDied()).AddTo(disposables);
        Streams.EveryFrame.Where(_ => currentTime >= 0).Subscribe(_ => CountDown()).AddTo(disposables);
    }

    public void InitStats(IStatsHandler statsHandler) => stats = statsHandler;

    /// What the combo adds to its hero's damage.
    public int GetBaseDamageModifier() => Numbers.Round(CalculateCombo() * stats.AttackDamage);

    public float CalculateCombo() => comboData.ComboMultiplier * currentComboNumber / 100;

    void OnEnemyDied()
    {
        currentComboNumber++;
        currentTime = comboData.Timer;
        eventsService.ComboEvents.UpdateCombo(currentComboNumber, currentTime, GetBaseDamageModifier());
    }

    void CountDown()
    {
        currentTime -= ServicesHub.Instance.TimeService.DeltaTime();
        if (currentTime > 0)
            return;
        currentTime = -1;
        eventsService.ComboEvents.StopCombo(currentComboNumber);
        currentComboNumber = 0;
    }

    public void Dispose() => disposables.Dispose();
}
