using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class HammerSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<HammerSquadBuff>
{
    string percentReductionsInputAttackDescriptor = "";

    protected override void SetRemoteData(SheetRow row, HammerSquadBuff level) =>
        level.SetRemoteData(Int(row, percentReductionsInputAttackDescriptor));
}
