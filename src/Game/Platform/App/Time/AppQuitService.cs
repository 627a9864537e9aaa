using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Platform;

public sealed class AppQuitService(ILocalizationProvider localizationProvider, IPopupWindowController popupWindowController, SignalBus signalBus) : IAppQuitService, IInitializable
{
    public void Initialize() => signalBus.Subscribe<SignalRequestAppQuit>(RequestQuit);

    public void RequestQuit() => popupWindowController.ShowPopupsConfirm(
        localizationProvider.Get("PopUpQuitCaption"), localizationProvider.Get("PopUpQuitDescription"), Application.Quit, handlerCancel: null);
}
