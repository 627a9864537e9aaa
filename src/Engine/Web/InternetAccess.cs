namespace Brakkel.Engine;

/// Mobile data costs the player money; anything else is local.
public enum InternetAccess { None, Mobile, Local }
