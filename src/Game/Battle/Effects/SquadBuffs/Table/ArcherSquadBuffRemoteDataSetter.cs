using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class ArcherSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<ArcherSquadBuff>
{
    string probabilityPerentageDescriptor = "";
    string speedMultiplierDescriptor = "";

    protected override void SetRemoteData(SheetRow row, ArcherSquadBuff level) =>
        level.SetRemoteData(Int(row, probabilityPerentageDescriptor, 100), Int(row, speedMultiplierDescriptor));
}
