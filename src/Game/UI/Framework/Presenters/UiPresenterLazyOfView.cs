using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// <summary>Like <see cref="UiPresenter{TView}"/>, but initialised and disposed by its owner. Schemes and the window queue don't accept it.</summary>
public abstract class UiPresenterLazy<TView> : UiPresenterLazy, IUiPresenterLazy where TView : UiView
{
    readonly Subject<UiPresenterLazy> _onShow = new(), _onHide = new();
    protected readonly CompositeDisposable Disposables = [];
    [Inject] TView _view = null!;
    [Inject] ILocalizationProvider _localization = null!;
    [Inject] ILocalizationSetter _localizationSetter = null!;
    [Inject] protected SignalBus _signalBus = null!;
    [Inject] IUIViewRegistryService viewRegistry = null!;

    public TView View => _view;
    public UiView? GetUiView => _view;
    public Observable<UiPresenterLazy> OnShow => _onShow;
    public Observable<UiPresenterLazy> OnHide => _onHide;
    protected ILocalizationProvider Localization => _localization;

    public override void Initialize()
    {
        if (_view is ILocalizable localizable)
            LocalizableInit(localizable);
        _view.AddSignalClick(_signalBus);
    }

    public override void Dispose() => Disposables.Dispose();

    public virtual void Lock(bool value) => _view.LockButtons(value);

    public virtual void Show()
    {
        _view.Show(true);
        viewRegistry.MapPresenterToView(_view, this);
        _onShow.OnNext(this);
    }

    public virtual void Hide()
    {
        _view.Hide();
        viewRegistry.UnmapPresenterFromView(_view, this);
        _onHide.OnNext(this);
    }

    public virtual void HideWithAnimation(Action? complete = null)
    {
        Hide();
        complete?.Invoke();
    }

    public virtual void ShowWithAnimation(Action? complete = null)
    {
        Show();
        complete?.Invoke();
    }

    public bool IsShow() => _view.IsShow;

    protected string Translate(string key, params object[] args) => _localization.Get(key, args);
    protected void LocalizableInit(ILocalizable localizable) => _localizationSetter.InitLocalizable(localizable);
}
