namespace Modules.General.Abstraction;

/// <summary>Sends events and user properties to all analytics services, or only to those of the given classes.</summary>
public interface IAnalyticsManager : IEventLogger, ITypedEventLogger, IMultipleTypedEventLogger, IConversionEventLogger, ITypedConversionEventLogger,
    IImpressionEventLogger, ITypedImpressionEventLogger, IUserPropertySetter, ITypedUserPropertySetter, IMultipleTypedUserPropertySetter;
