/*
 * Exposes its image so that SubscriptionPrizes can set the picture.
 */
using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public class SubscriptionPrizeItem : Component
{
    [Bound] public Image icon = null!;
}
