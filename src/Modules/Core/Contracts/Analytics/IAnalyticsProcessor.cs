namespace Modules.General.Abstraction;

/// Starts the back-ends and hands them what they are sent.
public interface IAnalyticsProcessor : IInitializationResultNotifier, IEventLogger, ITypedEventLogger, IConversionEventLogger, ITypedConversionEventLogger,
    IImpressionEventLogger, ITypedImpressionEventLogger, IUserPropertySetter, ITypedUserPropertySetter
{
    void Initialize(IAnalyticsService[] analyticsServices);
    T? GetService<T>() where T : class, IAnalyticsService;
}
