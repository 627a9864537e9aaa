using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class RobberSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<RobberSquadBuff>
{
    string damageCoefficientDescriptor = "";

    protected override void SetRemoteData(SheetRow row, RobberSquadBuff level) =>
        level.SetRemoteData(Float(row, damageCoefficientDescriptor));
}
