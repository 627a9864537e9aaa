using Brakkel.Engine;

namespace Modules.Tarnlet.ContentDatabase;

/// Something to collect: a skin, a character, an item.
public interface IContentItem
{
    string Id { get; }
    /// The designers' own words.
    string ContentType { get; }
    string DisplayName { get; }
    bool IsSubscription { get; }
    /// The rewards pool never hands it out.
    bool IsPremium { get; }
    bool IsAddressableAsset { get; }
    /// Rewards wait for its pictures instead of holding up the frame.
    bool IsAsyncVersion { get; }

    Sprite? GetIcon();
    /// The icon, where it has no flat one.
    Sprite? GetFlatIcon();
    Sprite? GetInactiveIcon();
    SceneObject? GetPreviewObject();

    Task<Sprite?> LoadAddressableIconAsync();
    Task<Sprite?> LoadAddressableFlatIconAsync();
    Task<Sprite?> LoadAddressableInactiveIconAsync();
    Task<SceneObject?> LoadAddressablePreviewObjectAsync();
}
