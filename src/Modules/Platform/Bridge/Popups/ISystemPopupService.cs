namespace Modules.General.Abstraction;

/// <summary>Shows native dialogs of the system, which are independent of the game's interface.</summary>
public interface ISystemPopupService
{
    void ShowPopupWithoutButtons(string title, string message);
    void HidePopupWithoutButtons();
    void ShowPopUp(string title, string message, string buttonTitle, Action? callback);
    void ShowPopUpWithTwoButtons(string title, string message, string firstButtonTitle, string secondButtonTitle, Action? firstCallback, Action? secondCallback, bool isVerticalLayout);
}
