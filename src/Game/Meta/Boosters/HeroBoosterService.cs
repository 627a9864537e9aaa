using Brakkel.Composition;

namespace Brakkel.Meta;

/// Knows whether one of the boosters is about heroes.
public sealed class HeroBoosterService
{
    /// The last one of the table.
    public HeroBooster? HeroBooster { get; } = DataHub.Instance.BoosterData.BoosterInfos.Select(static info => info.Booster).OfType<HeroBooster>().LastOrDefault();
}
