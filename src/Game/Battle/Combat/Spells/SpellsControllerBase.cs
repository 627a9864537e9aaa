using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Combat;

/// The squad's mana, and the spells that it pays for. What does not fit into the bar waits until there is room;
/// so does all that comes while the player chooses a spell.
public class SpellsControllerBase
{
    const float NotCasting = -1;

    protected readonly CompositeDisposable disposables = [];
    protected readonly List<SpellBase> spellsList;
    /// Picked in this level, some of them more than once.
    protected readonly List<SpellBase> permanentSpells = [];
    readonly IEventsService eventsService = ServicesHub.Instance.EventsService;
    readonly Subject<bool> onManaFilled = new();
    readonly Queue<float> pendingProgressChanges = [];
    ISpell? currentSpell;
    /// Counts down to its effect.
    float spellCastTime = NotCasting;
    /// Since the level has started.
    int uses;
    /// The full bar has been announced.
    bool filled;
    /// Only the way out is left: whatever fills the bar now buys nothing.
    bool isLastRoomFree;
    float maxProgress = 1;
    int manaChangesPauseRequestCounter;
    /// Some mana has found no room, and tries again in each frame.
    bool isManaWaiting;

    protected SpellsControllerBase(List<SpellBase> spellsList)
    {
        this.spellsList = spellsList;
        var levels = eventsService.LevelEvents;
        Streams.EveryFrame.Subscribe(_ =>
        {
            CountDown();
            if (isManaWaiting)
                ApplyPendingProgressChange();
        }).AddTo(disposables);
        switch (DataHub.Instance.ManaData.ProgressType)
        {
            case ManaProgressType.EveryUse: levels.LevelStarted.Subscribe(_ => StartLevel()).AddTo(disposables); break;
            case ManaProgressType.EveryLevel: levels.RoomChanged.Subscribe(_ => UpdateMaxFromLevel()).AddTo(disposables); break;
        }
        levels.LastRoomFinished.Subscribe(_ => isLastRoomFree = true).AddTo(disposables);
        eventsService.CharacterEvents.CharacterHPRestore.Subscribe(_ => GoOn()).AddTo(disposables);
        levels.OnManaChangesPaused.Subscribe(_ => manaChangesPauseRequestCounter++).AddTo(disposables);
        levels.OnManaChangesUnpaused.Subscribe(_ =>
        {
            manaChangesPauseRequestCounter--;
            ApplyPendingProgressChange();
        }).AddTo(disposables);
    }

    /// In place of the level's own event, once after each time that <see cref="LockCompleteEvent"/> was set.
    public Observable<bool> OnManaFilled => onManaFilled.AsObservable();
    public bool LockCompleteEvent { get; set; }
    public float Progress { get; set; }

    public float MaxProgress
    {
        get => maxProgress;
        set
        {
            maxProgress = value;
            ApplyPendingProgressChange();
        }
    }

    public virtual void Deinitialize() => disposables.Dispose();

    void StartLevel()
    {
        (uses, manaChangesPauseRequestCounter) = (0, 0);
        pendingProgressChanges.Clear();
        UpdateMaxFromUses();
    }

    public void ChangeProgress(float delta)
    {
        if (manaChangesPauseRequestCounter > 0)
        {
            EnqueueProgressChange(delta);
            return;
        }
        float target = Progress + delta;
        SetProgress(Math.Max(0, Math.Min(target, maxProgress)));
        // Before the full bar is announced: whoever hears of it may empty it at once.
        EnqueueProgressChange(target - Progress);
        if (Progress < maxProgress)
            filled = false;
        else if (!filled && !isLastRoomFree && !ServicesHub.Instance.LevelService.IsLevelOver)
            Fill();
    }

    /// A squad that fell with a full bar has not had its choice yet.
    void GoOn()
    {
        if (Progress >= maxProgress)
            Fill();
    }

    /// Set first: whoever hears it may pick a spell at once.
    void Fill()
    {
        filled = true;
        if (!LockCompleteEvent)
        {
            eventsService.LevelEvents.ManaLimitReached();
            return;
        }
        LockCompleteEvent = false;
        onManaFilled.OnNext(true);
    }

    public void SetProgress(float value)
    {
        float delta = value - Progress;
        Progress = value;
        Publish(delta);
    }

    void Publish(float delta) => eventsService.CharacterUltimateEvents.ChangeUltimateProgress(new(Progress, maxProgress, delta));

    void EnqueueProgressChange(float delta)
    {
        if (delta != 0)
            pendingProgressChanges.Enqueue(delta);
    }

    /// As far as it fits.
    void ApplyPendingProgressChange()
    {
        for (int i = pendingProgressChanges.Count; i > 0 && manaChangesPauseRequestCounter < 1 && pendingProgressChanges.TryPeek(out float next) && HasRoom(next); i--)
            ChangeProgress(pendingProgressChanges.Dequeue());
        isManaWaiting = pendingProgressChanges.Count > 0;
    }

    bool HasRoom(float delta) => delta < 0 ? Progress > 0 : Progress < maxProgress;

    /// A spell was picked.
    public void ResetProgress()
    {
        float spent = Progress;
        (Progress, filled) = (0, false);
        Publish(-spent);
        uses++;
        UpdateMaxFromUses();
    }

    void UpdateMaxFromUses() => MaxProgress = DataHub.Instance.ManaData.GetMaxManaForUse(uses);
    void UpdateMaxFromLevel() => MaxProgress = DataHub.Instance.ManaData.GetMaxManaForRoom(ServicesHub.Instance.LevelService.CurrentLevelData!.RoomIndex);

    public void TutorCheatFill() => ChangeProgress(maxProgress);

    /// One that is still to take effect gives way to it, and it takes over the waiting.
    public void CastSpell(SpellBase spell)
    {
        PlaySpellCastSound(spell);
        currentSpell = spell;
        spell.Initialize();
        if (spell.CanUse() && spellCastTime < 0)
            spellCastTime = spell.CastTime;
    }

    void CountDown()
    {
        if (spellCastTime < 0 || (spellCastTime -= ServicesHub.Instance.TimeService.DeltaTime()) >= 0)
            return;
        spellCastTime = NotCasting;
        ActivateSpell();
    }

    void ActivateSpell()
    {
        if (currentSpell is not { } spell || !spell.CanUse())
            return;
        spell.Use();
        eventsService.CharacterUltimateEvents.UseUltimate();
    }

    /// Acts on every hero, now and for the rest of the level.
    protected void CastPermanentSpell(SpellBase spell)
    {
        PlaySpellCastSound(spell);
        foreach (var hero in ServicesHub.Instance.HeroesGroupService.Heroes)
            spell.Use(hero, isReapply: false);
        permanentSpells.Add(spell);
    }

    static void PlaySpellCastSound(SpellBase spell)
    {
        if (spell.ActivationSoundName.Length > 0)
            ServicesHub.Instance.SoundService.PlaySound(spell.ActivationSoundName, Vector3.Zero, showErrorIfNameIsNullOrEmpty: false);
    }
}
