using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// Writes into levels of one class.
public abstract class SquadBuffRemoteDataSetter<T> : SquadBuffRemoteDataSetter where T : SquadBuffBase
{
    public override void SetRemoteData(SheetRow remoteLevel, SquadBuffBase? target)
    {
        if (target is T level)
            SetRemoteData(remoteLevel, level);
    }

    protected abstract void SetRemoteData(SheetRow row, T level);
}
