using Brakkel.Engine;

namespace Modules.Tarnlet.ContentDatabase;

/// <summary>An asset that is loaded when it is first needed, and kept from then on.</summary>
public sealed class AddressableAsset<T> where T : class
{
    /// <summary>The resource path of the asset.</summary>
    string address = "";
    T? loaded;

    AddressableAsset() { }

    public AddressableAsset(string address) => this.address = address;

    public bool IsSet => address.Length > 0;

    /// <summary>Returns null when no address is set. Throws when there is no asset at the address.</summary>
    public T? Load() => loaded ??= IsSet ? Assets.Load<T>(address) ?? throw new FileNotFoundException($"There is no {typeof(T).Name} '{address}'.") : null;

    /// <summary>Loads the asset in the next frame, so that the current one isn't held up.</summary>
    public async Task<T?> LoadAsync()
    {
        if (loaded is null && IsSet)
            await Task.Yield();
        return Load();
    }
}
