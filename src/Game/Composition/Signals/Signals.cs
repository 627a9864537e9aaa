using Modules.Injection;

namespace Brakkel.Composition;

/// <summary>Declares each signal of the game on the bus that carries it. Signals of the project can be received in every scene.</summary>
public static class Signals
{
    public static void DeclareProjectSignals(SignalBus bus)
    {
        bus.Declare<SignalButtonClick>();
        bus.Declare<SignalShowView>();
        bus.Declare<SignalHideView>();
        bus.Declare<SignalHideAllUi>();
        bus.Declare<SignalRestoreHiddenUi>();
        bus.Declare<SignalTriggerActive>();
        bus.Declare<SignalServiceInitialized>();
        bus.Declare<SignalDelayExpired>();
        bus.Declare<SignalDataStored>();
        bus.Declare<SignalAdShown>(waits: true);
        bus.Declare<SignalShowPage>(waits: true);
        bus.Declare<SignalPageShowed>(waits: true);
        bus.Declare<SignalRequestAppQuit>(waits: true);
        bus.Declare<SignalHandleBackButtonFallback>(waits: true);
    }

    public static void DeclareSceneSignals(SignalBus bus)
    {
        bus.Declare<SignalAllowedPlayerInput>();
        bus.Declare<SignalGamePause>();
        bus.Declare<SignalSaveGame>();
        bus.Declare<SignalForceSaveGame>();
        bus.Declare<SignalDataLoaded>();
        bus.Declare<SignalDataReset>();
        bus.Declare<SignalShopShow>();
        bus.Declare<SignalTutorialComplete>();
        bus.Declare<SignalTutorialStepStarted>();
        bus.Declare<SignalTutorialStepCompleted>();
        bus.Declare<SignalCurrencyStream>();
        bus.Declare<SignalBattlePassPurchase>();
    }
}
