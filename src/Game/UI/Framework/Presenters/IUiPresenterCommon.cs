namespace Brakkel.UI;

/// <summary>The logic that controls a view.</summary>
public interface IUiPresenterCommon
{
    void Show();
    void ShowWithAnimation(Action? complete = null);
    void Hide();
    void HideWithAnimation(Action? complete = null);
    bool IsShow();
    /// <summary>Disables the view's buttons, or enables them again.</summary>
    void Lock(bool value);
    UiView? GetUiView { get; }
}
