using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class TreantSquadBuffRemoteDataDescriptor : SquadBuffRemoteDataSetter<TreantSquadBuff>
{
    string probabilityApplyEffectDescriptor = "";
    string increaseAttackSpeedPercentageDescriptor = "";
    string minZoneSpawnDistanceDescriptor = "";
    string maxZoneSpawnDistanceDescriptor = "";
    string lifeTimeDescriptor = "";

    protected override void SetRemoteData(SheetRow row, TreantSquadBuff level) =>
        level.SetRemoteData(Float(row, probabilityApplyEffectDescriptor, 100), Int(row, increaseAttackSpeedPercentageDescriptor),
            Float(row, minZoneSpawnDistanceDescriptor), Float(row, maxZoneSpawnDistanceDescriptor), Float(row, lifeTimeDescriptor));
}
