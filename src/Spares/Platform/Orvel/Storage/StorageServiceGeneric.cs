using Brakkel.Engine;

namespace Modules.Orvel.Storage;

/// <summary>Stores data in the folders of the engine.</summary>
public sealed class StorageServiceGeneric : StorageServiceBase
{
    public override string GetScopeLocation(StorageScope scope) => scope == StorageScope.Cache ? Folders.Cache : GetScopeDefaultLocation(Folders.Data, scope);
}
