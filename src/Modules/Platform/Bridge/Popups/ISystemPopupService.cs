namespace Modules.General.Abstraction;

/// Dialogs of the system, outside the game's own interface.
public interface ISystemPopupService
{
    void ShowPopupWithoutButtons(string title, string message);
    void HidePopupWithoutButtons();
    void ShowPopUp(string title, string message, string buttonTitle, Action? callback);
    void ShowPopUpWithTwoButtons(string title, string message, string firstButtonTitle, string secondButtonTitle, Action? firstCallback, Action? secondCallback, bool isVerticalLayout);
}
