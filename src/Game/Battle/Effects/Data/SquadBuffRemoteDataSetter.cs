using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public abstract class SquadBuffRemoteDataSetter
{
    /// Writes a row into a level; into none, and into one of another kind, it writes nothing.
    public abstract void SetRemoteData(SheetRow remoteLevel, SquadBuffBase? target);
}
