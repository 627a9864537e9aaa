using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// Which columns of the table hold the numbers of each squad buff.
public class SquadBuffsRemoteDataDescriptors : DataAsset
{
    Dictionary<string, SquadBuffRemoteDataSetter> buffIdToDataSetter = [];

    public SquadBuffRemoteDataSetter? GetDataSetter(string buffId) => buffIdToDataSetter.GetValueOrDefault(buffId);
}
