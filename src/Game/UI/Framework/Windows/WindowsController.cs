using Brakkel.Composition;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// <summary>Hides all open screens, except for a given one, and shows them again later.</summary>
public sealed class WindowsController(SignalBus _signalBus) : IWindowsController, IInitializable, IDisposable
{
    [Inject] List<IUiPresenter> _uiControllers = [];
    readonly List<IUiPresenter> _heap = [];
    readonly CompositeDisposable _disposable = [];

    public void HideAll(IUiPresenter? excludeUiPresenter)
    {
        foreach (var presenter in _uiControllers)
            if (presenter != excludeUiPresenter && presenter.IsShow())
            {
                _heap.Add(presenter);
                presenter.Hide();
            }
    }

    public void RestoreHidden()
    {
        foreach (var presenter in _heap)
            presenter.Show();
        _heap.Clear();
    }

    public void Initialize()
    {
        _signalBus.GetStream<SignalHideAllUi>().Subscribe(s => HideAll(s.UiPresenter)).AddTo(_disposable);
        _signalBus.GetStream<SignalRestoreHiddenUi>().Subscribe(_ => RestoreHidden()).AddTo(_disposable);
    }

    public void Dispose() => _disposable.Dispose();
}
