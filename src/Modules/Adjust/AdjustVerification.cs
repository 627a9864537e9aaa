namespace Modules.Adjust;

/// What the store says about a purchase.
public enum AdjustVerification { Passed, Failed, Unknown, NotVerified }
