using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// What a hero's card gives the whole squad, level by level.
public class SquadBuffData : DataAsset
{
    [Names(Named.Text), Names(Named.Text, "{0}_card")] string id = "";
    List<SquadBuffBase> buffsInfo = [];

    public string Id { get => id; set => id = value; }
    public List<SquadBuffBase> BuffsInfo { get => buffsInfo; set => buffsInfo = value; }
    public int CountSquadBuffs => buffsInfo.Count;

    /// Rows find their levels by the column "level".
    public void SetRemoteData(List<SheetRow> rows)
    {
        var setter = DataHub.Instance.SquadBuffsRemoteDataDescriptors.GetDataSetter(id)
            ?? throw new InvalidDataException($"No remote data setter has been found for squad buff {id}. Check 'Squad_Buffs_Remote_Data_Descriptors'");
        foreach (var row in rows)
        {
            if (!row.Has("level"))
                throw new InvalidDataException($"No level collumn exists for the squad buff {id}. ");
            int level = row.GetInt("level");
            setter.SetRemoteData(row, buffsInfo.Find(b => b.Level == level));
        }
    }
}
