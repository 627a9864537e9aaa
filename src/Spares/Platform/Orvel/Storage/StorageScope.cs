namespace Modules.Orvel.Storage;

/// <summary>
/// The kind of a file, which determines its folder: it may follow the player to other devices, stays on this device, or can be
/// recreated at any time.
/// </summary>
public enum StorageScope { Undefined, Roaming, Local, Cache }
