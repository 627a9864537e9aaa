using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Modes;
using Modules.Injection;
using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>Ends waiting times for testers at once, even while the menu is open. Those of duels are only shortened by the chosen time.</summary>
public sealed class UaTimes(ServicesHub hub, FarmDataService farm, EventModeDataService events, IDailyDealsService deals, PvPService duels) : IInitializable, IDisposable
{
    readonly CompositeDisposable disposables = [];

    public void Initialize()
    {
        var tester = hub.UaService.Currency;
        tester.OnSkipFarmTimer.Where(_ => farm.IsModeAvailable()).Subscribe(_ => farm.SetUpdateDebugTimer(0)).AddTo(disposables);
        tester.OnSkipEventTimer.Where(_ => events.DataVo.Activated).Subscribe(_ => SkipEvent()).AddTo(disposables);
        tester.OnSkipEventTicketsTimer.Where(_ => events.IsCurrentEventActive()).Subscribe(_ => events.SetFreeTicketsDebugTimer(0)).AddTo(disposables);
        tester.OnSkipShopTimer.Subscribe(_ => RenewShop()).AddTo(disposables);
        tester.OnSkipPvPTimer.Subscribe(duels.SkipPvPDelays).AddTo(disposables);
    }

    public void Dispose() => disposables.Dispose();

    /// <summary>Ends the current event, or starts the next one.</summary>
    void SkipEvent()
    {
        if (!events.IsCurrentEventActive())
        {
            events.SetNextEventStartDebugTimer(0);
            return;
        }
        events.DataVo.CurrentEventEndTime = Clock.Now;
        events.SetEventEndDebugTimer(0);
    }

    void RenewShop()
    {
        deals.GetDailyDealsVo.CompleteDateTime = Clock.Now;
        deals.CheckRemainingUpdateTime();
    }
}
