namespace Modules.General.Ioc;

/// <summary>Identifies a subscription, so that it can be removed.</summary>
public interface ISubscriptionToken;
