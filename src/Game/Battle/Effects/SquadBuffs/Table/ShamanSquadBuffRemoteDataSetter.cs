using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class ShamanSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<ShamanSquadBuff>
{
    string increaseAttackSpeedSquadPercentDescriptor = "";

    protected override void SetRemoteData(SheetRow row, ShamanSquadBuff level) =>
        level.SetRemoteData(Int(row, increaseAttackSpeedSquadPercentDescriptor));
}
