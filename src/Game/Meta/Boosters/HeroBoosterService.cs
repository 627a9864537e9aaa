using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>Finds the booster that affects heroes, if there is one.</summary>
public sealed class HeroBoosterService
{
    /// <summary>The last such booster in the table, or null.</summary>
    public HeroBooster? HeroBooster { get; } = DataHub.Instance.BoosterData.BoosterInfos.Select(static info => info.Booster).OfType<HeroBooster>().LastOrDefault();
}
