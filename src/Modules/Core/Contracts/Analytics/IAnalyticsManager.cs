namespace Modules.General.Abstraction;

/// Where everybody sends what has happened: to all back-ends, or to those of the named classes.
public interface IAnalyticsManager : IEventLogger, ITypedEventLogger, IMultipleTypedEventLogger, IConversionEventLogger, ITypedConversionEventLogger,
    IImpressionEventLogger, ITypedImpressionEventLogger, IUserPropertySetter, ITypedUserPropertySetter, IMultipleTypedUserPropertySetter;
