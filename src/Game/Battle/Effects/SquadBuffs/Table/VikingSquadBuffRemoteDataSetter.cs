using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class VikingSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<VikingSquadBuff>
{
    string percentToLaunchMeteorDescriptor = "";
    string projectileDamageDescriptor = "";

    protected override void SetRemoteData(SheetRow row, VikingSquadBuff level) =>
        level.SetRemoteData(Int(row, percentToLaunchMeteorDescriptor, 100), Int(row, projectileDamageDescriptor));
}
