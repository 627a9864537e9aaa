using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// <summary>Animates the elements of a screen when the screen appears, while it is shown, and when it disappears.</summary>
public class DynamicElementsSequence : Component
{
    bool canPlayShowDynamic = true, canPlayHideDynamic = true, canPlayIdleDynamic = true;
    /// <summary>In seconds. These delays apply to the whole list, in addition to the delay of each entry.</summary>
    float showDelay, hideDelay, idleDelay;
    List<DynamicElementDelay> showDynamicElementDelays = [], hideDynamicElementDelays = [], idleDynamicElementDelays = [];
    /// <summary>Whether the whole screen fades in and out as well.</summary>
    bool canUseFade;
    float fadeTime, hideFadeDelay;
    CanvasGroup? canvasGroup;

    /// <summary>With a fade, each event is raised twice: after the fade, and when both the fade and all animations have ended.</summary>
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

    /// <summary>Calls back after this many seconds of real time, so that it also works for screens that open while the game is paused.</summary>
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

    /// <summary>Returns the seconds until the last animation has ended. Endless animations, and those with 0 loops, don't count.</summary>
    protected virtual float CalculateSequenceDelay(List<DynamicElementDelay> entries, float commonDelay) =>
        entries.Where(static e => e.loops >= 1).Select(e => e.delay + commonDelay + e.animationTween.FullDuration * e.loops).DefaultIfEmpty().Max();
}
