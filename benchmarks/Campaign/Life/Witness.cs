using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using R3;

namespace Brakkel.Benchmarks;

/// Reads on the screens what the player is said to have got, and holks it against what he really has more of.
sealed class Witness(Action<string> complain, Func<string> getSource)
{
    readonly Dictionary<Sprite, string> things = [];
    /// What he has got and not yet seen, with where it came from.
    readonly Dictionary<string, List<(int Count, string Source, double At)>> unseen = [];
    readonly Dictionary<string, int> cards = [];
    public double Last;
    public readonly SortedDictionary<string, int> Never = [];

    static T Get<T>() where T : class => ServicesHub.Instance.CurrentSceneDiContainer!.Resolve<T>();

    /// After each start, when the profile is there.
    public void Listen()
    {
        foreach (var (thing, list) in unseen)
            foreach (var (count, source, at) in list)
                if (Last - at > 60)
                Never[$"{thing} {source}"] = Never.GetValueOrDefault($"{thing} {source}") + count;
        unseen.Clear();
        things.Clear();
        cards.Clear();
        var icons = Get<IconSettings>();
        foreach (var type in Enum.GetValues<ECurrencyType>())
        {
            Name(icons.GetCurrencyIcon(type), type.ToString());
            Name(icons.GetCurrencyShopIcon(type), type.ToString());
            int had = -1;
            Get<IPlayerResourceService>().GetCurrency(type).Subscribe(now =>
            {
                if (had >= 0 && now > had)
                    Gain(type.ToString(), now - had);
                had = now;
            });
        }
        foreach (ICard card in DataHub.Instance.Squads.GetCardsInfoAsDictionary().Values.Cast<ICard>().Concat(DataHub.Instance.Spell.GetCardsInfoAsDictionary().Values))
        {
            Name(card.Icon, card.Id);
            Name(card.RewardBigIcon, card.Id);
        }
        var owned = Get<ICardsDataService>();
        Count(null);
        owned.OnAddShards.Subscribe(_ => Count(Gain));
        owned.OnUpgradeCard.Subscribe(_ => Count(null));
        var signals = ServicesHub.Instance.CurrentSceneDiContainer!.Signals;
        signals.Subscribe<SignalCurrencyStream>(flight =>
        {
            if (unseen.GetValueOrDefault(flight.CurrencyType.ToString()) is { } waiting && waiting.FindIndex(g => g.Count == flight.CountCurrency) is >= 0 and var at)
                waiting.RemoveAt(at);
        });
        signals.Subscribe<SignalHideView>(signal => See(signal.View));
        foreach (var popup in Scenery.FindComponents<UiViewRewards>(includeInactive: true))
            popup.Animator.Changed += () =>
            {
                if (popup.IsShow && popup.Animator.GetState().Name is null)
                    See(popup);
            };

        void Name(Sprite? picture, string thing)
        {
            if (picture is not null)
                if (!things.TryAdd(picture, thing) && things[picture] != thing)
                    Console.WriteLine($"{thing} looks like {things[picture]}");
        }

        void Count(Action<string, int>? tell)
        {
            foreach (var (id, count) in owned.CardsVo.ShardsCounts)
            {
                if (count > cards.GetValueOrDefault(id))
                    tell?.Invoke(id, count - cards.GetValueOrDefault(id));
                cards[id] = count;
            }
        }
    }

    void Gain(string thing, int count)
    {
        if (!unseen.TryGetValue(thing, out var list))
            unseen[thing] = list = [];
        list.Add((count, getSource(), Clock.RealTime));
    }

    void See(UiView view)
    {
        switch (view)
        {
            case UiViewRewards rewards:
                RewardSlotParameters slot = rewards.CardSlot.container.IsActive ? rewards.CardSlot : rewards.ResourceSlot;
                Show(view, slot.icon, slot.counter);
                break;
            case UiViewsChestReward chest:
                foreach (var item in chest.CollectionChestCardSlotItems.GetItems())
                    if (item.UiViewCardItem.IsShow)
                        Show(view, item.UiViewCardItem.icon, item.UiViewCardItem.TextCount);
                    else
                        Show(view, item.UiViewCurrencyCardItem.Icon, item.UiViewCurrencyCardItem.TextAmount);
                break;
            case UiViewsIngameResult result:
                foreach (var item in result.CollectionRewardSlotItems.GetItems().Concat(result.CollectionRewardSlotCardItems.GetItems()))
                    foreach (var picture in (Image[])[item.ImageIconCard, item.ImageIconCurrency])
                        if (picture.SceneObject.IsActive)
                            Show(view, picture, item.TextAmount);
                foreach (var item in result.AdBeforLevelRewardCollection.GetItems())
                    foreach (var picture in (Image[])[item.HeroCardIcon, item.IconCurrencyPack])
                        if (picture.SceneObject.IsActive)
                            Show(view, picture, item.RewardCount);
                break;
            case UiViewsIngameResultEvent { ButtonClaim.SceneObject.IsActive: true } cups:
                Show(view, ECurrencyType.EventCups.ToString(), cups.Count.Text);
                break;
        }
    }

    void Show(UiView view, Image picture, Label count)
    {
        if (picture.Sprite is { } sprite && things.TryGetValue(sprite, out string? thing))
            Show(view, thing, count.Text);
        else if (picture.Sprite is { } other)
            Never[$"unknown {view.GetType().Name} {other.Path}"] = 1;
    }

    void Show(UiView view, string thing, string words)
    {
        string digits = string.Concat(words.Where(char.IsDigit));
        var list = unseen.GetValueOrDefault(thing) ?? [];
        int count = digits.Length == 0 ? list.Select(static g => g.Count).FirstOrDefault() : int.Parse(digits);
        for (int left = count; left > 0;)
        {
            if (list.Count == 0)
            {
                complain($"{view.GetType().Name} has shown {count} {thing}, of which {left} were not given.");
                return;
            }
            var (had, source, at) = list[0];
            list.RemoveAt(0);
            if (had > left)
                list.Insert(0, (had - left, source, at));
            left -= Math.Min(had, left);
        }
    }
}
