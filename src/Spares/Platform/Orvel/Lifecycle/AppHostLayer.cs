namespace Modules.Orvel;

/// <summary>The layers of an application. Higher layers are closer to the platform: they start earlier and end later.</summary>
public enum AppHostLayer { Application = 0, PreApplication = 10, PostInternal = 90, Internal = 100, Default = Application }
