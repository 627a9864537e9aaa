namespace Modules.Platform;

/// <summary>The kind of the network connection. The device reports these numeric values.</summary>
public enum NetworkStatus { NotReachable, ReachableViaWwan, ReachableViaWiFi }
