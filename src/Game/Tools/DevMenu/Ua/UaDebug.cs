using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Platform;
using Modules.DevMenu;
using R3;
using static Brakkel.Platform.PrefsKeys;

namespace Brakkel.Tools.DevMenu;

public class UaDebug : IUaDebug, IWidgetsCreator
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

    /// <summary>Adds the entries to the menu, and switches the health bars off each time.</summary>
    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("ДЕБАГ");
        AreHealthBarsEnabled = false;
        devContent.AddFloatSlider("Скорость игры", 0, 1, 1, speed => TimeScale = speed);
        devContent.AddSwitch("Эффекты в игре", AreEffectsEnabled, isOn => AreEffectsEnabled = isOn);
        devContent.AddSwitch("Scene AO", true, ShowAo);
        devContent.AddSwitch("HP mobs", AreHealthBarsEnabled, isOn => AreHealthBarsEnabled = isOn);
        devContent.AddSwitch("State mobs", false, isOn => AreStatsInfoEnabled = isOn);
        devContent.AddSwitch("Character counters", false, new Overlay("Prefabs/Ua/Ua_Counters", new(24, 312)).Show);
        devContent.AddSwitch("Group target point", false, ShowGroupTarget);
        devContent.AddSwitch("Показать фпс", false, new Overlay("Prefabs/Ua/Ua_Fps", new(24, 232)).Show);
        PierceRotationType = DataHub.Instance.Bullets.PierceRotationType;
        devContent.AddChoice("угол втыкания стрел", Enum.GetNames<BulletPierceRotationType>(),
            name => PierceRotationType = Enum.Parse<BulletPierceRotationType>(name), (int)PierceRotationType);
        devContent.AddHeading("");
        devContent.AddButton("Send exception to crashlytics ", static () => throw new NullReferenceException("A tester wanted to see this."), "Send Exception");
    }
}
