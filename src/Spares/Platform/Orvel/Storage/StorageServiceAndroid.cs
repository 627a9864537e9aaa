using Modules.Platform;

namespace Modules.Orvel.Storage;

/// <summary>Stores data in the folders that the device specifies.</summary>
public sealed class StorageServiceAndroid : StorageServiceBase
{
    static readonly DeviceClass storageServiceClass = new("org.orvel.foundation.storage.StorageService");

    string? internalStoragePath, cacheStoragePath;

    public override string GetScopeLocation(StorageScope scope) => scope == StorageScope.Cache
        ? cacheStoragePath ??= (string)storageServiceClass.Call("getCacheStoragePath", [])!
        : GetScopeDefaultLocation(internalStoragePath ??= (string)storageServiceClass.Call("getInternalStoragePath", [])!, scope);
}
