using Modules.Injection;

namespace Brakkel.UI;

/// <summary>An ordered list of the presenters that belong to one state of the game, so that they can be shown, hidden or locked together.</summary>
public abstract class UiSchemeBuilder : IInitializable
{
    readonly List<IUiPresenter> _presenters = [];
    readonly Dictionary<IUiPresenter, int> _siblingIndexes = [];
    [Inject] DiContainer _container = null!;

    public virtual void Initialize() { }

    public void AddPresenter<TPresenter>() where TPresenter : class, IUiPresenter => _presenters.Add(_container.Resolve<TPresenter>());

    public List<IUiPresenter> GetPresenters() => _presenters;

    /// <summary>Returns any presenter of the scene, whether it belongs to this scheme or not.</summary>
    public TPresenter GetPresenter<TPresenter>(bool withAnimation = false) where TPresenter : class => _container.Resolve<TPresenter>();

    public void Show(bool withAnimation = false)
    {
        foreach (var presenter in _presenters)
            Show(presenter, withAnimation);
    }

    public void Hide(bool withAnimation = false)
    {
        foreach (var presenter in _presenters)
            if (presenter.IsShow())
                Hide(presenter, withAnimation);
    }

    public void ShowPresenter<TPresenter>(bool withAnimation = false) where TPresenter : class, IUiPresenter => Show(_container.Resolve<TPresenter>(), withAnimation);
    public void HidePresenter<TPresenter>(bool withAnimation = false) where TPresenter : class, IUiPresenter => Hide(_container.Resolve<TPresenter>(), withAnimation);

    static void Show(IUiPresenter presenter, bool withAnimation)
    {
        if (withAnimation)
            presenter.ShowWithAnimation();
        else
            presenter.Show();
    }

    static void Hide(IUiPresenter presenter, bool withAnimation)
    {
        if (withAnimation)
            presenter.HideWithAnimation();
        else
            presenter.Hide();
    }

    public void Lock() => _presenters.ForEach(static p => p.Lock(true));
    public void UnLock() => _presenters.ForEach(static p => p.Lock(false));

    public void LockPresenter(UiPresenter lockPresenter) => _presenters.Find(p => ReferenceEquals(p, lockPresenter))?.Lock(true);
    public void UnlockPresenter(UiPresenter unlockPresenter) => _presenters.Find(p => ReferenceEquals(p, unlockPresenter))?.Lock(false);

    /// <summary>Moves the views in front of everything else on their canvas, until <see cref="RestoreSibling"/> is called.</summary>
    public void SetAsLastSibling() => Move(int.MaxValue);
    public void SetAsFirstSibling() => Move(0);

    void Move(int place)
    {
        foreach (var presenter in _presenters)
            if (presenter.GetUiView is { } view)
            {
                _siblingIndexes[presenter] = view.Transform.SiblingIndex;
                view.Transform.SiblingIndex = place;
            }
    }

    /// <summary>Moves the views back to their places, in reverse order, so that each one finds its neighbours as they were.</summary>
    public void RestoreSibling()
    {
        for (int i = _presenters.Count - 1; i >= 0; i--)
            if (_siblingIndexes.TryGetValue(_presenters[i], out int place) && _presenters[i].GetUiView is { } view)
                view.Transform.SiblingIndex = place;
    }
}
