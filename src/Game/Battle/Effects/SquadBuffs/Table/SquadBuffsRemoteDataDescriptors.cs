using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>Maps each squad buff to the setter that knows its columns in the table.</summary>
public class SquadBuffsRemoteDataDescriptors : DataAsset
{
    Dictionary<string, SquadBuffRemoteDataSetter> buffIdToDataSetter = [];

    public SquadBuffRemoteDataSetter? GetDataSetter(string buffId) => buffIdToDataSetter.GetValueOrDefault(buffId);
}
