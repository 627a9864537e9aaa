namespace Modules.Platform;

/// <summary>Represents the device's class with various helper methods.</summary>
public sealed class Utilities;
