using Brakkel.Engine;

namespace Modules.Adverts;

/// <summary>An asset that is loaded when it is first needed.</summary>
class ResourceAsset<T>(string path) where T : class
{
    public T? Value => field ??= Assets.Load<T>(path);
}
