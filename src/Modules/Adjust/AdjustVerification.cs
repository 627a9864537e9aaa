namespace Modules.Adjust;

/// <summary>The result of checking a purchase with the store.</summary>
public enum AdjustVerification { Passed, Failed, Unknown, NotVerified }
