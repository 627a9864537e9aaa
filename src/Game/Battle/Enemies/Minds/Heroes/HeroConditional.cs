using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// A question about a hero. It fails while what it is named after holds.
public abstract class HeroConditional : TreeTask
{
    protected SharedHeroManagerClass HeroManager = null!;

    protected HeroManager Hero => HeroManager.Value;

    protected static TreeStatus FailsWhile(bool holds) => holds ? TreeStatus.Failure : TreeStatus.Success;
}
