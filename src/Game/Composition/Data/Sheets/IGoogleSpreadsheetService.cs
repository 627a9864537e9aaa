using Modules.General.Abstraction;

namespace Google.ApiPlugin.Sheets;

public interface IGoogleSpreadsheetService : IInitializableService
{
    Task RefreshData(Action? onComplete);
}
