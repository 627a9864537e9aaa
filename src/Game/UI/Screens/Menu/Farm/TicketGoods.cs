using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>A pack of tickets that the player gets for gems or for watching an advert. The last two actions report these to analytics.</summary>
sealed record TicketGoods(ECurrencyType Type, int Count, int Price, int MaxVideos, Func<int> VideosWatched, Action CountVideo, Action TellBought, Action TellWatched);
