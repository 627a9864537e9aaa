namespace Modules.General.Abstraction;

public interface IPurchaseAnalytics : IPurchaseAnalyticsAppsflyer, IPurchaseAnalyticsAdjust;
