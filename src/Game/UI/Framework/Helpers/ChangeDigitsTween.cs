using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>Counts from one number towards another in equal steps, in real time.</summary>
public sealed class ChangeDigitsTween(int startValue, int finishValue, int periods, float periodTime, Action<int> callback)
{
    IDisposable? disposable;
    int onePeriodAmount, currentValue, periodCount;
    float time;

    public void Start()
    {
        disposable = Streams.EveryFrame.Subscribe(_ => EveryUpdate());
        periods = Math.Min(periods, Math.Abs(finishValue - startValue));
        onePeriodAmount = periods == 0 ? 0 : (finishValue - startValue) / periods;
        (time, periodCount, currentValue) = (0, 0, startValue);
    }

    void EveryUpdate()
    {
        time += Clock.RealDelta;
        if (periodCount >= periods)
        {
            Kill();
            return;
        }
        if (time < periodTime)
            return;
        currentValue += onePeriodAmount;
        callback(currentValue);
        time = 0;
        periodCount++;
    }

    public void Kill() => disposable?.Dispose();
}
