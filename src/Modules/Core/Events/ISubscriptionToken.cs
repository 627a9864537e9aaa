namespace Modules.General.Ioc;

/// What a subscription is removed by.
public interface ISubscriptionToken;
