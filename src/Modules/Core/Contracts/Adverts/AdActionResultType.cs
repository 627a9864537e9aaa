namespace Modules.General.Abstraction;

/// `Success`: shown, and a rewarded video watched to its end. `Skip`: closed early.
public enum AdActionResultType { Error, Success, Skip, NoInternet, NotAvailable }
