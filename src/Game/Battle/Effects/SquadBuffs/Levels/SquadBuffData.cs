using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>The squad buff that comes with a hero's card, with all its levels.</summary>
public class SquadBuffData : DataAsset
{
    [Names(Named.Text), Names(Named.Text, "{0}_card")] string id = "";
    List<SquadBuffBase> buffsInfo = [];

    public string Id { get => id; set => id = value; }
    public List<SquadBuffBase> BuffsInfo { get => buffsInfo; set => buffsInfo = value; }
    public int CountSquadBuffs => buffsInfo.Count;

    /// <summary>Copies the values from a table into the levels. The column "level" tells to which level a row belongs.</summary>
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
