using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// Knows in which columns the numbers of one kind of squad buff stand.
public abstract class SquadBuffRemoteDataSetter
{
    /// Writes a row into a level; into none, and into one of another kind, it writes nothing.
    public abstract void SetRemoteData(SheetRow remoteLevel, SquadBuffBase? target);

    /// None is below 0, and a chance in per cent has 100 at most.
    protected static int Int(SheetRow row, string descriptor, int most = int.MaxValue) => row.Within(descriptor, SheetDataHelper.TryGetIntFieldDataByDescriptor(row, descriptor), most);
    protected static float Float(SheetRow row, string descriptor, int most = int.MaxValue) => row.Within(descriptor, SheetDataHelper.TryGetFloatFieldDataByDescriptor(row, descriptor), most);
}
