using Brakkel.Core;

namespace Modules.General.Abstraction;

/// A back-end.
public interface IAnalyticsService : IInitializable, IEventLogger, IConversionEventLogger, IImpressionEventLogger, IUserPropertySetter
{
    /// Whether it may be called on a worker thread.
    bool IsAsyncWorkAvailable { get; }
    void SetDeviceId(string userId);
    void SetInstallData(InstallData data);
}
