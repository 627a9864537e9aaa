namespace Modules.Orvel;

/// How near to the machine something is: the higher, the earlier it starts and the later it ends.
public enum AppHostLayer { Application = 0, PreApplication = 10, PostInternal = 90, Internal = 100, Default = Application }
