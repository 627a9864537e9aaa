using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class BomberSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<BomberSquadBuff>
{
    string percentToFireDescriptor = "";
    string lifetimeDescriptor = "";
    string updateTimeDescriptor = "";
    string attackCoefficientDescriptor = "";

    protected override void SetRemoteData(SheetRow row, BomberSquadBuff level) =>
        level.SetRemoteData(Int(row, percentToFireDescriptor, 100), Float(row, lifetimeDescriptor), Float(row, updateTimeDescriptor), Float(row, attackCoefficientDescriptor));
}
