namespace Brakkel.Engine;

/// <summary>The kind of network access. Mobile data can cost the player money, and everything else counts as local.</summary>
public enum InternetAccess { None, Mobile, Local }
