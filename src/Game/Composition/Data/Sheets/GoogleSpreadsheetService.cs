using Brakkel.Composition;
using Brakkel.Core;
using Modules.General.Abstraction;

namespace Google.ApiPlugin.Sheets;

/// The sheet access as a service of the start-up queue. The running game has nothing to refresh.
[InitQueueService(10, typeof(IGoogleSpreadsheetService))]
public class GoogleSpreadsheetService : IGoogleSpreadsheetService
{
    public Task RefreshData(Action? onComplete) => Task.CompletedTask;

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback) =>
        onCompleteCallback();

    /// For authoring tools.
    public async void Initialize()
    {
        await GetCommonContentSettings().RefreshGoogleToken();
        await RefreshData(null);
    }

    public CommonContentSettings GetCommonContentSettings() => CommonContentSettings.Instance;
}
