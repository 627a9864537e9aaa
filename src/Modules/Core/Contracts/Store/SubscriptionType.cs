namespace Modules.General.Abstraction;

public enum SubscriptionType { None, Weekly, Monthly, Yearly }
