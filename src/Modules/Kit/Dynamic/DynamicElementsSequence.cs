using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// Lets the elements of a screen come, go, and move while they are there.
public class DynamicElementsSequence : Component
{
    bool canPlayShowDynamic = true, canPlayHideDynamic = true, canPlayIdleDynamic = true;
    /// Seconds before the whole list, besides each entry's own.
    float showDelay, hideDelay, idleDelay;
    List<DynamicElementDelay> showDynamicElementDelays = [], hideDynamicElementDelays = [], idleDynamicElementDelays = [];
    /// The whole screen fades as well.
    bool canUseFade;
    float fadeTime, hideFadeDelay;
    CanvasGroup? canvasGroup;

    /// With a fade they are told twice: when it is over, and when everything is.
    public event Action? OnUiItemShown, OnUiItemHidden;

    protected override void WhenCreated()
    {
        foreach (var entry in (DynamicElementDelay[])[.. showDynamicElementDelays, .. hideDynamicElementDelays, .. idleDynamicElementDelays])
            entry.animationTween.Initialize();
    }

    public virtual void PlayShowTransition()
    {
        float wait = 0;
        if (canPlayShowDynamic)
        {
            wait = Math.Max(0, CalculateSequenceDelay(showDynamicElementDelays, showDelay));
            Run(showDynamicElementDelays, showDelay);
        }
        if (canUseFade)
        {
            ShowFadeTransition();
            wait = Math.Max(wait, fadeTime);
        }
        if (canPlayIdleDynamic)
            Run(idleDynamicElementDelays, idleDelay);
        After(wait, OnShown);
    }

    public virtual void PlayHideTransition()
    {
        float wait = 0;
        if (canPlayHideDynamic)
        {
            wait = Math.Max(0, CalculateSequenceDelay(hideDynamicElementDelays, hideDelay));
            Run(hideDynamicElementDelays, hideDelay);
        }
        if (canUseFade)
        {
            After(hideFadeDelay, HideFadeTransition);
            wait = Math.Max(wait, fadeTime + hideFadeDelay);
        }
        showDynamicElementDelays.ForEach(static e => e.animationTween.Stop());
        idleDynamicElementDelays.ForEach(static e => e.animationTween.Stop());
        After(wait, OnHidden);
    }

    /// Also while game time stands still.
    void After(float seconds, Action call) => Tweens.After(seconds, call, realTime: true).TiedTo(this);

    static void Run(List<DynamicElementDelay> entries, float commonDelay)
    {
        foreach (var entry in entries)
            entry.animationTween.StartAnimationFromStartValue().Looped(entry.loops).Delayed(entry.delay + commonDelay);
    }

    protected virtual void OnShown() => OnUiItemShown?.Invoke();
    protected virtual void OnHidden() => OnUiItemHidden?.Invoke();

    protected virtual void ShowFadeTransition()
    {
        if (canvasGroup.Exists())
            canvasGroup.FadeTo(1, fadeTime).WhenCompleted(OnShown);
    }

    protected virtual void HideFadeTransition()
    {
        if (canvasGroup.Exists())
            canvasGroup.FadeTo(0, fadeTime).WhenCompleted(OnHidden);
    }

    /// Until the last one has ended. Those that never end don't count.
    protected virtual float CalculateSequenceDelay(List<DynamicElementDelay> entries, float commonDelay) =>
        entries.Where(static e => e.loops >= 1).Select(e => e.delay + commonDelay + e.animationTween.FullDuration * e.loops).DefaultIfEmpty().Max();
}
