using Brakkel.Engine;

namespace Modules.Orvel.Storage;

/// In the engine's own folders.
public sealed class StorageServiceGeneric : StorageServiceBase
{
    public override string GetScopeLocation(StorageScope scope) => scope == StorageScope.Cache ? Folders.Cache : GetScopeDefaultLocation(Folders.Data, scope);
}
