/*
 * Creates one item from a template for each icon. TakeItems must supply the container and the
 * template before Add is called.
 */
using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>The row of prizes that a new subscriber gets.</summary>
public class SubscriptionPrizes : Component, IItemList
{
    Transform container = null!;
    SceneObject itemPrefab = null!;

    void IItemList.TakeItems(Transform place, SceneObject template) => (container, itemPrefab) = (place, template);

    public void Add(Sprite icon) => Scenery.Instantiate(itemPrefab, container).GetComponent<SubscriptionPrizeItem>()!.icon.Sprite = icon;
}
