using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Tarnlet.ContentDatabase;

/// <summary>An item whose pictures are given either as asset links or as addressable assets.</summary>
public class ContentItem : IContentItem
{
    string id = "", contentType = "", displayName = "";
    bool isSubscription, isPremium;
    bool shouldUseAddressables, isAsyncVersion = true;
    AssetLink? icon, inactiveIcon, flatIcon, previewObject;
    AddressableAsset<Sprite>? addressableIcon, addressableInactiveIcon, addressableFlatIcon;
    AddressableAsset<SceneObject>? addressablePreviewObject;

    public string Id => id;
    public string ContentType => contentType;
    public string DisplayName => displayName;
    public bool IsSubscription => isSubscription;
    public bool IsPremium => isPremium;
    public bool IsAddressableAsset => shouldUseAddressables;
    public bool IsAsyncVersion => isAsyncVersion;

    AddressableAsset<Sprite>? FlatOrMain => addressableFlatIcon is { IsSet: true } ? addressableFlatIcon : addressableIcon;

    public Sprite? GetIcon() => IsAddressableAsset ? addressableIcon?.Load() : icon?.GetSprite();
    public Sprite? GetFlatIcon() => IsAddressableAsset ? FlatOrMain?.Load() : flatIcon is not null && flatIcon.IsValid() ? flatIcon.GetSprite() : GetIcon();
    public Sprite? GetInactiveIcon() => IsAddressableAsset ? addressableInactiveIcon?.Load() : inactiveIcon?.GetSprite();
    public SceneObject? GetPreviewObject() => IsAddressableAsset ? addressablePreviewObject?.Load() : previewObject?.GetAsset() as SceneObject;

    public Task<Sprite?> LoadAddressableIconAsync() => Load(addressableIcon);
    public Task<Sprite?> LoadAddressableFlatIconAsync() => Load(FlatOrMain);
    public Task<Sprite?> LoadAddressableInactiveIconAsync() => Load(addressableInactiveIcon);
    public Task<SceneObject?> LoadAddressablePreviewObjectAsync() => Load(addressablePreviewObject);

    static Task<T?> Load<T>(AddressableAsset<T>? asset) where T : class => asset?.LoadAsync() ?? Task.FromResult<T?>(null);
}
