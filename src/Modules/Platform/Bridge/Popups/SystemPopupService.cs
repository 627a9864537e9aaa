using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.Platform;

[InitQueueService(-300, typeof(ISystemPopupService))]
public sealed class SystemPopupService : ISystemPopupService, IInitializableService
{
    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        ZqSystemPopupManager.Initialize();
        onCompleteCallback();
    }

    public void ShowPopupWithoutButtons(string title, string message) => ZqSystemPopupManager.ShowPopupWithoutButtons(title, message);
    public void HidePopupWithoutButtons() => ZqSystemPopupManager.HidePopupWithoutButtons();

    public void ShowPopUp(string title, string message, string buttonTitle, Action? callback) => ZqSystemPopupManager.ShowPopUp(title, message, buttonTitle, callback);

    public void ShowPopUpWithTwoButtons(string title, string message, string firstButtonTitle, string secondButtonTitle, Action? firstCallback, Action? secondCallback, bool isVerticalLayout) =>
        ZqSystemPopupManager.ShowPopUpWithTwoButtons(title, message, firstButtonTitle, secondButtonTitle, firstCallback, secondCallback, isVerticalLayout);
}
