namespace Modules.Platform;

/// The device's side tells these numbers.
public enum NetworkStatus { NotReachable, ReachableViaWwan, ReachableViaWiFi }
