using Brakkel.Composition;
using Brakkel.Core;
using Modules.General.Abstraction;

namespace Google.ApiPlugin.Sheets;

/// <summary>Offers the access to online tables as a service of the start-up queue. The running game has no tables to refresh.</summary>
[InitQueueService(10, typeof(IGoogleSpreadsheetService))]
public class GoogleSpreadsheetService : IGoogleSpreadsheetService
{
    public Task RefreshData(Action? onComplete) => Task.CompletedTask;

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback) =>
        onCompleteCallback();

    /// <summary>Called by authoring tools only.</summary>
    public async void Initialize()
    {
        await GetCommonContentSettings().RefreshGoogleToken();
        await RefreshData(null);
    }

    public CommonContentSettings GetCommonContentSettings() => CommonContentSettings.Instance;
}
