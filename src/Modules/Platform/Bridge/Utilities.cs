namespace Modules.Platform;

/// Stands for the device's class of small helpers.
public sealed class Utilities;
