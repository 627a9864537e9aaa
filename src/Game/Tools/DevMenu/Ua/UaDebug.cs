using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Platform;
using R3;
using static Brakkel.Platform.PrefsKeys;

namespace Brakkel.Tools.DevMenu;

public class UaDebug : IUaDebug
{
    readonly Subject<bool> onGroupTargetUpdated = new(), onAoChanged = new();

    static IPrefsService Prefs => ServicesHub.Instance.PrefsService;

    public event Action<IUaDebug>? OnUpdated;

    public Observable<bool> OnGroupTargetUpdated => onGroupTargetUpdated.AsObservable();
    public Observable<bool> OnAoChanged => onAoChanged.AsObservable();
    public bool AreEffectsEnabled { get => Prefs.GetBool(Ua.AreEffectsEnabled, true); set => Prefs.SetBool(Ua.AreEffectsEnabled, value); }
    public bool AreStatsInfoEnabled { get; set; }

    public bool AreHealthBarsEnabled
    {
        get => Prefs.GetBool(Ua.AreHealthbarsEnabled);
        set
        {
            Prefs.SetBool(Ua.AreHealthbarsEnabled, value);
            OnUpdated?.Invoke(this);
        }
    }

    public float TimeScale { get; set; } = 1;
    public BulletPierceRotationType PierceRotationType { get; set; }

    public void ShowGroupTarget(bool isShown) => onGroupTargetUpdated.OnNext(isShown);
    public void ShowAo(bool isShown) => onAoChanged.OnNext(isShown);
}
