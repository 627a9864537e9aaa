namespace Modules.Orvel.Storage;

/// What becomes of a file: it follows the player, stays on this machine, or can be made again.
public enum StorageScope { Undefined, Roaming, Local, Cache }
