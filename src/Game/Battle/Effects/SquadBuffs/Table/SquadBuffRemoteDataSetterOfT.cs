using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>The base class for setters that fill the levels of one class of squad buff.</summary>
public abstract class SquadBuffRemoteDataSetter<T> : SquadBuffRemoteDataSetter where T : SquadBuffBase
{
    public override void SetRemoteData(SheetRow remoteLevel, SquadBuffBase? target)
    {
        if (target is T level)
            SetRemoteData(remoteLevel, level);
    }

    protected abstract void SetRemoteData(SheetRow row, T level);
}
