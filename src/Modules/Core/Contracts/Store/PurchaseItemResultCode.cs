namespace Modules.General.Abstraction;

public enum PurchaseItemResultCode { Ok, Failed, ValidationFailed, InvalidState, DeferredPrePurchased }
