using Brakkel.Battle.Combat;
using Brakkel.Platform;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaDebug : IUaDebug
{
    readonly Subject<bool> onGroupTargetUpdated = new(), onAoChanged = new();

    public event Action<IUaDebug>? OnUpdated;

    public Observable<bool> OnGroupTargetUpdated => onGroupTargetUpdated.AsObservable();
    public Observable<bool> OnAoChanged => onAoChanged.AsObservable();
    public bool AreEffectsEnabled { get => CustomPlayerPrefs.GetBool("are_effects_enabled", true); set => CustomPlayerPrefs.SetBool("are_effects_enabled", value); }
    public bool AreStatsInfoEnabled { get; set; }

    public bool AreHealthBarsEnabled
    {
        get => CustomPlayerPrefs.GetBool("are_healthbars_enabled");
        set
        {
            CustomPlayerPrefs.SetBool("are_healthbars_enabled", value);
            OnUpdated?.Invoke(this);
        }
    }

    public float TimeScale { get; set; } = 1;
    public BulletPierceRotationType PierceRotationType { get; set; }

    public void ShowGroupTarget(bool isShown) => onGroupTargetUpdated.OnNext(isShown);
    public void ShowAo(bool isShown) => onAoChanged.OnNext(isShown);
}
