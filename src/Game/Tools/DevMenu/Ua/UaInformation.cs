using System.Globalization;
using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.DevMenu;
using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>Shows the build, the player's progress and the sizes of their purchases. Updates continue while the game is paused.</summary>
public sealed class UaInformation : IWidgetsCreator, IDisposable
{
    /// <summary>In seconds.</summary>
    const float DelayUpdateInformation = 1, DelayUpdateReceipts = 5;

    readonly CompositeDisposable updateDisposable = [];
    WidgetTextModel levelInfoModel = null!, mapNameModel = null!, avgReceiptModel = null!, maxReceiptModel = null!;

    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("Game info");
        devContent.AddBuildInfoWidget(tabIndex);
        levelInfoModel = devContent.AddText("");
        mapNameModel = devContent.AddText("");
        avgReceiptModel = devContent.AddText(" AVG Receipt");
        maxReceiptModel = devContent.AddText("Max receipt");
        Streams.Interval(DelayUpdateInformation, realTime: true).Subscribe(_ => UpdateInformation()).AddTo(updateDisposable);
        RunningGame.Services.Signals.GetStream<SignalServiceInitialized>().Take(1).Subscribe(_ => OnServiceInitialized()).AddTo(updateDisposable);
    }

    /// <summary>Starts showing the purchases, which are not known before this.</summary>
    void OnServiceInitialized()
    {
        Streams.Interval(DelayUpdateReceipts, realTime: true).Subscribe(_ => OnPurchaseComplete()).AddTo(updateDisposable);
        OnPurchaseComplete();
    }

    void OnPurchaseComplete()
    {
        var receipts = RunningGame.Services.Resolve<IAPStatService>();
        avgReceiptModel.Description = receipts.GetAvgReceipt().ToString(CultureInfo.InvariantCulture);
        maxReceiptModel.Description = receipts.GetMaxReceipt().ToString(CultureInfo.InvariantCulture);
    }

    void UpdateInformation()
    {
        var player = ServicesHub.Instance.Player;
        levelInfoModel.Label = $"Number Adventure = {player.CurrentLevel} Chapter = {player.CurrentChapter}";
        mapNameModel.Label = "LocationName = " + DataHub.Instance.Chapter.GetLocationsData(player.CurrentChapter).Locations[player.CurrentLevel].Name;
    }

    public void Dispose() => updateDisposable.Dispose();
}
