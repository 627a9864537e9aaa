using R3;

namespace Brakkel.UI;

/// <summary>Shows one window at a time. The others wait in a queue until it is hidden; those with priority come first.</summary>
public sealed class UIManagerService(UiSchemeInGame uiSchemeInGame)
{
    readonly Queue<IUiPresenter> windowsQueue = [], priorityWindowsQueue = [];
    IUiPresenter? currentPresenter;
    IDisposable? onCurrentWindowHide;

    /// <summary>Returns any presenter of the scene, including those of the menu.</summary>
    public TPresenter GetPresenter<TPresenter>() where TPresenter : class, IUiPresenter => uiSchemeInGame.GetPresenter<TPresenter>();

    public void Show<TPresenter>(bool priorityQueue = false) where TPresenter : class, IUiPresenter
    {
        var presenter = GetPresenter<TPresenter>();
        if (currentPresenter is null)
            DoShow(presenter);
        else
            (priorityQueue ? priorityWindowsQueue : windowsQueue).Enqueue(presenter);
    }

    void DoShow(IUiPresenter presenter)
    {
        currentPresenter = presenter;
        onCurrentWindowHide = presenter.OnHide.Subscribe(OnWindowHide);
        presenter.Show();
    }

    void OnWindowHide(UiPresenter sender)
    {
        onCurrentWindowHide?.Dispose();
        currentPresenter = null;
        if (priorityWindowsQueue.TryDequeue(out var next) || windowsQueue.TryDequeue(out next))
            DoShow(next);
    }
}
