namespace Brakkel.UI;

/// The logic behind a view.
public interface IUiPresenterCommon
{
    void Show();
    void ShowWithAnimation(Action? complete = null);
    void Hide();
    void HideWithAnimation(Action? complete = null);
    bool IsShow();
    /// Takes the view's buttons out of use, or gives them back.
    void Lock(bool value);
    UiView? GetUiView { get; }
}
