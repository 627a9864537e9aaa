using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>Copies the values of one kind of squad buff from a table. Each subclass knows the names of its columns.</summary>
public abstract class SquadBuffRemoteDataSetter
{
    /// <summary>Copies the values of a row into a level. Does nothing when the level is null or belongs to another kind of buff.</summary>
    public abstract void SetRemoteData(SheetRow remoteLevel, SquadBuffBase? target);

    /// <summary>Reads a number, which must lie between 0 and the given maximum. For chances in per cent, the maximum is 100.</summary>
    protected static int Int(SheetRow row, string descriptor, int most = int.MaxValue) => row.Within(descriptor, SheetDataHelper.TryGetIntFieldDataByDescriptor(row, descriptor), most);
    protected static float Float(SheetRow row, string descriptor, int most = int.MaxValue) => row.Within(descriptor, SheetDataHelper.TryGetFloatFieldDataByDescriptor(row, descriptor), most);
}
