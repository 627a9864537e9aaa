using Brakkel.Engine;

namespace Modules.Tarnlet.ContentDatabase;

/// <summary>Something that the player can collect, such as a skin, a character or an item.</summary>
public interface IContentItem
{
    string Id { get; }
    /// <summary>The kind of item, as the designers call it.</summary>
    string ContentType { get; }
    string DisplayName { get; }
    bool IsSubscription { get; }
    /// <summary>Whether this is a premium item. The rewards pool never hands out premium items.</summary>
    bool IsPremium { get; }
    bool IsAddressableAsset { get; }
    /// <summary>Whether rewards load addressable pictures asynchronously, so that they don't hold up the frame.</summary>
    bool IsAsyncVersion { get; }

    Sprite? GetIcon();
    /// <summary>Returns the normal icon when there is no flat one.</summary>
    Sprite? GetFlatIcon();
    Sprite? GetInactiveIcon();
    SceneObject? GetPreviewObject();

    Task<Sprite?> LoadAddressableIconAsync();
    Task<Sprite?> LoadAddressableFlatIconAsync();
    Task<Sprite?> LoadAddressableInactiveIconAsync();
    Task<SceneObject?> LoadAddressablePreviewObjectAsync();
}
