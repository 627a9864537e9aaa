using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The base class for conditions about a hero. A condition fails while the statement in its name is true.</summary>
public abstract class HeroConditional : TreeTask
{
    protected SharedHeroManagerClass HeroManager = null!;

    protected HeroManager Hero => HeroManager.Value;

    protected static TreeStatus FailsWhile(bool holds) => holds ? TreeStatus.Failure : TreeStatus.Success;
}
