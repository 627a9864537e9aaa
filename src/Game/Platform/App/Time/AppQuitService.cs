using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Platform;

public sealed class AppQuitService(ILocalizationProvider localizationProvider, IPopupWindowController popupWindowController, SignalBus signalBus) : IAppQuitService, IInitializable
{
    bool isStored = true, wasWarned;

    public void Initialize()
    {
        signalBus.Subscribe<SignalRequestAppQuit>(RequestQuit);
        signalBus.Subscribe<SignalDataStored>(signal => TellOnce(isStored = signal.isStored));
    }

    public void RequestQuit() => popupWindowController.ShowPopupsConfirm(
        localizationProvider.Get("PopUpQuitCaption"), localizationProvider.Get(isStored ? "PopUpQuitDescription" : "PopUpQuitUnsavedDescription"), Application.Quit, handlerCancel: null);

    /// He may want to make room, or to play another time.
    void TellOnce(bool isStored)
    {
        if (isStored || wasWarned)
            return;
        wasWarned = true;
        popupWindowController.ShowError(localizationProvider.Get("ProgressUnsavedCaption"), localizationProvider.Get("ProgressUnsavedDescription"), null);
    }
}
