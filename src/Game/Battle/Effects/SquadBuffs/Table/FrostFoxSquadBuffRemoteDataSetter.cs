using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class FrostFoxSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<FrostFoxSquadBuff>
{
    string lifeTime = "";
    string timeInterval = "";
    string radiusScalerDescriptor = "";
    string damageCoeff = "";

    protected override void SetRemoteData(SheetRow row, FrostFoxSquadBuff level) =>
        level.SetRemoteData(Float(row, lifeTime), Float(row, timeInterval), Float(row, radiusScalerDescriptor), Float(row, damageCoeff));
}
