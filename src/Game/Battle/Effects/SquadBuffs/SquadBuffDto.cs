namespace Brakkel.Battle.Effects;

/// <summary>A squad buff and the level it has reached.</summary>
public sealed record SquadBuffDto(SquadBuffBase SquadBuffBase, SquadBuffData SquadBuffData)
{
    public string SquadBuffId => SquadBuffData.Id;
    public int MaxCountSquadBuff => SquadBuffData.CountSquadBuffs;
}
