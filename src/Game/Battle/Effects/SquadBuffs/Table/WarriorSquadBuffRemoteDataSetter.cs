using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class WarriorSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<WarriorSquadBuff>
{
    string percentGroupHealDescriptor = "";

    protected override void SetRemoteData(SheetRow row, WarriorSquadBuff level) =>
        level.SetRemoteData(Int(row, percentGroupHealDescriptor));
}
