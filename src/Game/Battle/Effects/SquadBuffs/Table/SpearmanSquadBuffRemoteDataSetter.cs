using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class SpearmanSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<SpearmanSquadBuff>
{
    string increaseAttackPowerPercentageDescriptor = "";

    protected override void SetRemoteData(SheetRow row, SpearmanSquadBuff level) =>
        level.SetRemoteData(Int(row, increaseAttackPowerPercentageDescriptor));
}
