namespace Modules.General.Abstraction;

public enum UserAuthorizationStatus { NotDetermined, Restricted, Denied, Authorized }
