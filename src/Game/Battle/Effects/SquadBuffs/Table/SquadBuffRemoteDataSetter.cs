using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// Knows in which columns the numbers of one kind of squad buff stand.
public abstract class SquadBuffRemoteDataSetter
{
    /// Writes a row into a level; into none, and into one of another kind, it writes nothing.
    public abstract void SetRemoteData(SheetRow remoteLevel, SquadBuffBase? target);

    protected static int Int(SheetRow row, string descriptor) => SheetDataHelper.TryGetIntFieldDataByDescriptor(row, descriptor);
    protected static float Float(SheetRow row, string descriptor) => SheetDataHelper.TryGetFloatFieldDataByDescriptor(row, descriptor);
}
