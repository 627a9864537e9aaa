using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;

namespace Brakkel.Battle.Combat;

/// <summary>Slows down the battle for a moment.</summary>
public sealed class SlowMotionHelper
{
    const float Slowest = 0.3f, Hold = 0.15f, FixedStep = 0.02f;

    readonly ITimeService timeService = ServicesHub.Instance.TimeService;
    readonly ITimeScaleService timeScaleService = ServicesHub.Instance.CurrentSceneDiContainer!.Resolve<ITimeScaleService>();

    public void Run(float setDuration) => Tweens.Sequence().WithId(this)
        .Append(Tweens.Float(GetTimeScale(), Slowest, setDuration * 0.6f, SetTimeScale).Eased(Ease.Linear))
        .AppendInterval(Hold)
        .Append(Tweens.Float(Slowest, 1, setDuration * 0.4f, SetTimeScale).Eased(Ease.InQuint));

    public void Clear()
    {
        Tweens.Kill(this);
        SetTimeScale(1);
    }

    /// <summary>Sets the time scale. The physics steps become shorter accordingly, so that movements remain smooth.</summary>
    void SetTimeScale(float scale)
    {
        timeScaleService.SetTimeScale(TimeScaleAxis.Common, scale);
        timeService.FixedDeltaTime = scale * FixedStep;
    }

    /// <summary>Returns the time scale of the common axis, or 1 when it has never been set, because the service then returns 0.</summary>
    float GetTimeScale() => timeScaleService.GetTimeScale(TimeScaleAxis.Common) is > 0 and var scale ? scale : 1;
}
