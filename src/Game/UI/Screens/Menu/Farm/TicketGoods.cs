using Brakkel.Meta;

namespace Brakkel.UI;

/// Tickets as they are sold: a pack for gems, or for an advert. The last two tell of what was taken.
sealed record TicketGoods(ECurrencyType Type, int Count, int Price, int MaxVideos, Func<int> VideosWatched, Action CountVideo, Action TellBought, Action TellWatched);
