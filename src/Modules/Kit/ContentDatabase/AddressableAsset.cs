using Brakkel.Engine;

namespace Modules.Tarnlet.ContentDatabase;

/// An asset that is loaded when it is wanted and kept from then on.
public sealed class AddressableAsset<T> where T : class
{
    /// Its resource path.
    string address = "";
    T? loaded;

    AddressableAsset() { }

    public AddressableAsset(string address) => this.address = address;

    public bool IsSet => address.Length > 0;

    /// Throws where there is nothing at the address.
    public T? Load() => loaded ??= IsSet ? Assets.Load<T>(address) ?? throw new FileNotFoundException($"There is no {typeof(T).Name} '{address}'.") : null;

    /// A frame does not wait for it. Two of these at once may both load.
    public async Task<T?> LoadAsync()
    {
        if (loaded is null && IsSet)
            await Task.Yield();
        return Load();
    }
}
