using Brakkel.Core;

namespace Modules.General.Abstraction;

/// <summary>An analytics back-end.</summary>
public interface IAnalyticsService : IInitializable, IEventLogger, IConversionEventLogger, IImpressionEventLogger, IUserPropertySetter
{
    /// <summary>Whether the service may send its events from worker threads.</summary>
    bool IsAsyncWorkAvailable { get; }
    void SetDeviceId(string userId);
    void SetInstallData(InstallData data);
}
