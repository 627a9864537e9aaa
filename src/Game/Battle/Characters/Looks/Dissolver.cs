using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// Lets a dead body vanish bit by bit.
public sealed class Dissolver : ICharacterComponent, IDisposable
{
    readonly CompositeDisposable disposable = [];
    /// With what it carries, and whether each cast a shadow.
    readonly List<(FigureRenderer Renderer, bool CastsShadow)> renderers = [];
    ICharacterManager owner = null!;
    Tween? dissolveTween, dissolveStartDelayTween;

    public void Init(ICharacterManager characterManager) => owner = characterManager;

    public void Enable() => DeathMoment.Of(owner).Subscribe(_ => Start()).AddTo(disposable);

    void Start()
    {
        dissolveTween?.Kill();
        dissolveStartDelayTween?.Kill();
        float delay = DataHub.Instance.GameTimings.DissolveStartDelay;
        if (delay > 0)
            dissolveStartDelayTween = Tweens.After(delay, Dissolve, realTime: true).TiedTo(owner.Root);
        else
            Dissolve();
    }

    void Dissolve()
    {
        var timings = DataHub.Instance.GameTimings;
        foreach (var renderer in owner.Root.GetComponentsInChildren<FigureRenderer>())
        {
            if (!renderers.Exists(r => r.Renderer == renderer))
                renderers.Add((renderer, renderer.CastsShadow));
            renderer.CastsShadow = false;
            renderer.Look.Edges = timings.DissolveEdgeWidth;
        }
        // Those of the shots that stick in him.
        foreach (var shadow in owner.Root.GetComponentsInChildren<FakeShadowController>())
            shadow.Disable();
        dissolveTween = Tweens.Float(0, 1, timings.DissolveDuration, Show).Eased(timings.DissolveCurve).TiedTo(owner.Root);
    }

    void Show(float level)
    {
        foreach (var (renderer, _) in renderers)
            if (renderer.Exists())
                renderer.Look.Dissolve = level;
    }

    /// Whole again, for whoever uses the body next.
    public void Dispose()
    {
        dissolveTween?.Kill();
        dissolveStartDelayTween?.Kill();
        Show(0);
        foreach (var (renderer, castsShadow) in renderers)
            if (renderer.Exists())
                (renderer.CastsShadow, renderer.Look.Edges) = (castsShadow, 0);
        renderers.Clear();
        disposable.Dispose();
    }
}
