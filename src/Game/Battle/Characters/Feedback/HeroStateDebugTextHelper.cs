using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>For developers: shows above a hero's head whether the game considers the hero dead.</summary>
public sealed class HeroStateDebugTextHelper : Component
{
    const float Interval = 0.25f;

    protected override void WhenStarted()
    {
        var label = this.GetComponent<WorldText>()!;
        var heroManager = this.GetComponentInParent<ICharacterManager>()!;
        label.IsOn = false;
        Streams.Interval(Interval).Subscribe(_ =>
        {
            label.IsOn = ServicesHub.Instance.UaService.UaDebug.AreStatsInfoEnabled;
            if (label.IsOn)
                label.Text = heroManager.StatsHandler.IsDead.ToString();
        }).AddTo(this);
    }
}
