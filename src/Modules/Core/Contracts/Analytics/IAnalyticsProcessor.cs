namespace Modules.General.Abstraction;

/// <summary>Starts the analytics services and passes events and user properties on to them.</summary>
public interface IAnalyticsProcessor : IInitializationResultNotifier, IEventLogger, ITypedEventLogger, IConversionEventLogger, ITypedConversionEventLogger,
    IImpressionEventLogger, ITypedImpressionEventLogger, IUserPropertySetter, ITypedUserPropertySetter
{
    void Initialize(IAnalyticsService[] analyticsServices);
    T? GetService<T>() where T : class, IAnalyticsService;
}
