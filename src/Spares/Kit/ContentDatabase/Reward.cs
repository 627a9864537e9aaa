using Brakkel.Core;
using Brakkel.Engine;
using Modules.Tarnlet.RewardsPool;

namespace Modules.Tarnlet.ContentDatabase;

/// <summary>Something that the player gets: a content item, or an amount of a currency.</summary>
public class Reward
{
    Reward() { }

    /// <summary>The id of the content item or the currency.</summary>
    public string Id { get; private init; } = "";
    public RewardType Type { get; private init; }
    public string ContentType { get; private init; } = "";
    /// <summary>The amount of a currency. Not used for content items.</summary>
    public int Amount { get; private init; }
    public Sprite? Icon { get; private init; }
    public Sprite? InactiveIcon { get; private init; }
    public Sprite? FlatIcon { get; private init; }
    public SceneObject? PreviewObject { get; private init; }
    public string DisplayName { get; private init; } = "";
    public bool IsSubscription { get; private init; }
    public bool IsPremium { get; private init; }

    /// <summary>Creates the pool's next reward for a meta (the feature that gives the reward), or returns null when there is none left.</summary>
    public static async Task<Reward?> CreateFromPool(string meta, string[] listNames, bool skipReserved = false, bool shouldReserve = true) =>
        Services.GetRequiredService<IRewardsPool>().GetNextReward(meta, listNames, skipReserved, dontReserve: !shouldReserve) is { } next
            ? await CreateFromRewardInfo(next) : null;

    public static Task<Reward> CreateFromRewardInfo(RewardInfo info) => CreateFromId(info.Id);

    public static async Task<Reward> CreateFromId(string id) => await CreateFromContentItem(Services.GetRequiredService<IContentDatabase>().Get(id)
        ?? throw new KeyNotFoundException($"There is no ContentItem with id `{id}` in Content Database"));

    public static async Task<Reward> CreateFromContentItem(IContentItem item)
    {
        bool waits = item is { IsAddressableAsset: true, IsAsyncVersion: true };
        return new()
        {
            Id = item.Id,
            Type = RewardType.Content,
            ContentType = item.ContentType,
            IsSubscription = item.IsSubscription,
            IsPremium = item.IsPremium,
            DisplayName = item.DisplayName,
            Icon = waits ? await item.LoadAddressableIconAsync() : item.GetIcon(),
            FlatIcon = waits ? await item.LoadAddressableFlatIconAsync() : item.GetFlatIcon(),
            InactiveIcon = waits ? await item.LoadAddressableInactiveIconAsync() : item.GetInactiveIcon(),
            PreviewObject = waits ? await item.LoadAddressablePreviewObjectAsync() : item.GetPreviewObject(),
        };
    }

    public static Reward CreateCurrencyReward(int amount, Sprite? icon, string id, string contentType) =>
        new() { Id = id, Amount = amount, ContentType = contentType, Icon = icon, FlatIcon = icon };

    public static Reward CreateCurrencyReward(int amount, Sprite? icon, Sprite? inactiveIcon, string id) =>
        new() { Id = id, Amount = amount, Icon = icon, InactiveIcon = inactiveIcon };
}
