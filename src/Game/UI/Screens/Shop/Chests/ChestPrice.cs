using Brakkel.Meta;

namespace Brakkel.UI;

static class ChestPrice
{
    /// In gems, for a chest that opens already: the share of its price that is left of its time, at least 1.
    public static int OpenNow(TimeSpan left, ChestInfo chest) => Math.Max(1, (int)MathF.Ceiling((float)left.TotalSeconds * chest.OpenHardPrice / chest.OpenTimeSeconds));
}
