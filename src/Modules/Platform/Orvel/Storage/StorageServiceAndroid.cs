using Modules.Platform;

namespace Modules.Orvel.Storage;

/// In the folders that the device names.
public sealed class StorageServiceAndroid : StorageServiceBase
{
    static readonly DeviceClass storageServiceClass = new("org.orvel.foundation.storage.StorageService");

    string? internalStoragePath, cacheStoragePath;

    public override string GetScopeLocation(StorageScope scope) => scope == StorageScope.Cache
        ? cacheStoragePath ??= (string)storageServiceClass.Call("getCacheStoragePath", [])!
        : GetScopeDefaultLocation(internalStoragePath ??= (string)storageServiceClass.Call("getInternalStoragePath", [])!, scope);
}
