using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class GnomeBomberSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<GnomeBomberSquadBuff>
{
    string damageDescriptor = "";
    string spawnRateDescriptor = "";
    string spawnDistanceDescriptor = "";
    string effectRadiusDescriptor = "";
    string countdownTimeDescriptor = "";

    protected override void SetRemoteData(SheetRow row, GnomeBomberSquadBuff level) =>
        level.SetRemoteData(new()
        {
            Damage = Int(row, damageDescriptor),
            SpawnRate = Float(row, spawnRateDescriptor),
            SpawnDistance = Float(row, spawnDistanceDescriptor),
            EffectRadius = Float(row, effectRadiusDescriptor),
            CountdownTime = Float(row, countdownTimeDescriptor),
        });
}
