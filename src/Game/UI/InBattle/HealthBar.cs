using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.UI;

/// Hangs over a character and shows itself when its health changes. What is lost goes at once, and a pale strip follows it;
/// what is won comes after the strip.
public class HealthBar : Component
{
    const string EnabledPreference = "are_healthbars_enabled";

    [Bound] RectTransform ultimateBarRoot = null!;
    [Bound] RectTransform bulletBarRoot = null!;
    [Bound] Transform root = null!;
    [Bound] protected RectTransform mainProgress = null!;
    [Bound] RectTransform animatedProgress = null!;
    [Bound] Image highlight = null!;
    /// Seconds for a hundredth of a thousand units.
    [Bound(Optional = true)] float fillSpeed = 1;
    [Bound(Optional = true)] float delay = 0.4f;
    [Bound(Optional = true)] float barHitScale = 1.3f;
    [Bound(Optional = true)] float hitScaleDuration = 0.4f;
    [Bound(Optional = true)] bool showHealthAmount;
    [Bound(Optional = true)] Label? healthAmountText;
    [Bound(Optional = true)] bool lookAtCamera = true;
    [Bound(Optional = true)] bool scaleEffectEnabled = true;
    [Bound(Optional = true)] float maxAlphaHighlight = 1;
    [Bound(Optional = true)] bool needHideByTimer = true;

    protected ICharacterManager manager = null!;
    protected IEventsService? eventsService;
    protected int initHealth, currentHealth;
    Tween? animatedProgressTween;
    TweenSequence? scaleSequence;
    Vector3 rootScale;
    /// Where a fill lies when nothing is lost.
    float fullPosition;
    float barVisibilityTimer, currentVisibilityTimer;
    /// Bars of this character are wanted at all; and a change is being shown.
    bool isBarActive = true, isBarVisible;

    public RectTransform UltimateBarRoot => ultimateBarRoot;
    public RectTransform BulletBarRoot => bulletBarRoot;
    public bool IsBarActive => isBarActive;
    public bool IsBarVisible => isBarVisible;

    public virtual void Initialize(int health, ICharacterManager character)
    {
        eventsService = ServicesHub.Instance.EventsService;
        (manager, initHealth, currentHealth, rootScale) = (character, health, health, root.LocalScale);
        barVisibilityTimer = DataHub.Instance.GameTimings.HealthBarVisibilityTimer;
        fullPosition = mainProgress.AnchoredPosition.X;
        SetHighlightValue(0);
        if (healthAmountText.Exists())
            healthAmountText.Text = "";
        ResetBarPositions();
        UpdateProgressBar(isImmediate: true, animateMain: false, showBar: false);
        SubscribeOnEvents();
        SetBarActive(ServicesHub.Instance.PrefsService.GetBool(EnabledPreference), globalActivity: true);
    }

    protected virtual void SubscribeOnEvents()
    {
        var (character, level) = (eventsService!.CharacterEvents, eventsService.LevelEvents);
        character.OnHealthChanged += OnHealthChanged;
        character.OnStatsUpdated += OnStatsUpdated;
        character.CharacterDied.Where(c => c == manager && manager.CharacterInfo is not EnemyInfo { IsOverkillEnabled: true })
            .Subscribe(_ => SetBarVisibility(false)).AddTo(this);
        if (manager.IsHero)
            character.CharacterHPRestore.Subscribe(_ => SetBarVisibility(true)).AddTo(this);
        // Not before the cards that are chosen from.
        level.OnManaChangesPaused.Subscribe(_ => SetBarActive(false, globalActivity: false)).AddTo(this);
        level.OnManaChangesUnpaused.Subscribe(_ => SetBarActive(isBarActive, globalActivity: false)).AddTo(this);
    }

    void OnHealthChanged(int amount, int health, object sender, bool isCritical, DamageType damageType)
    {
        if (amount == 0 || sender != manager)
            return;
        currentHealth = health;
        UpdateProgressBar(isCritical, animateMain: amount > 0, showBar: true);
    }

    void OnStatsUpdated(object sender, Stats targetStats, Stats currentStats)
    {
        if (sender == manager)
            (initHealth, currentHealth) = (targetStats.hp, manager.StatsHandler.Health);
    }

    /// Globally, it stays so; else only until the next change.
    public void SetBarActive(bool isActive, bool globalActivity)
    {
        root.SceneObject.IsActive = isActive;
        if (globalActivity)
            isBarActive = isActive;
    }

    public void SetBarVisibility(bool isVisible)
    {
        if (!isBarActive)
            return;
        (isBarVisible, currentVisibilityTimer) = (isVisible, isVisible ? barVisibilityTimer : 0);
        root.SceneObject.IsActive = isVisible;
    }

    public void ResetBarPositions()
    {
        animatedProgressTween?.Complete();
        Slide(mainProgress, 0);
        Slide(animatedProgress, 0);
    }

    void Slide(RectTransform fill, float x) => fill.AnchoredPosition = fill.AnchoredPosition with { X = fullPosition + x };

    float Offset(RectTransform fill) => fill.AnchoredPosition.X - fullPosition;

    public void UpdateProgressBar(bool isImmediate, bool animateMain, bool showBar)
    {
        SetBarVisibility(showBar || !isImmediate);
        float target = initHealth == 0 ? 0 : -mainProgress.Size.X * (1 - (float)currentHealth / initHealth);
        float duration = isImmediate ? 0 : fillSpeed * MathF.Abs(target - Offset(mainProgress)) / 100;
        if (healthAmountText.Exists() && showHealthAmount)
            healthAmountText.Text = $"{currentHealth}";
        animatedProgressTween?.Complete();
        var (first, second) = animateMain ? (mainProgress, animatedProgress) : (animatedProgress, mainProgress);
        if (!animateMain)
            Slide(second, target);
        animatedProgressTween = Tweens.Float(Offset(first), target, duration, x => Slide(first, x)).Delayed(delay).TiedTo(this)
            .WhenCompleted(() => Slide(second, target));
        ScaleAndHighlightBar();
    }

    public void ScaleAndHighlightBar()
    {
        scaleSequence?.Kill();
        SetHighlightValue(maxAlphaHighlight);
        scaleSequence = Tweens.Sequence().TiedTo(this);
        if (scaleEffectEnabled)
        {
            root.LocalScale = new(barHitScale);
            scaleSequence.Append(root.ScaleTo(rootScale, hitScaleDuration));
        }
        scaleSequence.Join(Tweens.Float(maxAlphaHighlight, 0, hitScaleDuration, SetHighlightValue));
    }

    public void SetHighlightValue(float alpha) => highlight.Alpha = alpha;

    protected override void WhenStepped()
    {
        if (isBarVisible && (currentVisibilityTimer -= Clock.Step) <= 0 && needHideByTimer)
            SetBarVisibility(false);
    }

    protected override void WhenLateUpdated()
    {
        if (lookAtCamera && Camera.Main is { } camera)
            Transform.Parent!.Rotation = camera.Transform.Rotation;
    }

    protected override void WhenDestroyed()
    {
        if (eventsService is null)
            return;
        eventsService.CharacterEvents.OnHealthChanged -= OnHealthChanged;
        eventsService.CharacterEvents.OnStatsUpdated -= OnStatsUpdated;
    }
}
