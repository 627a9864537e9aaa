using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class WitchSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<WitchSquadBuff>
{
    string countDescriptor = "";
    string speedDescriptor = "";
    string radiusDescriptor = "";
    string damageDescriptor = "";

    protected override void SetRemoteData(SheetRow row, WitchSquadBuff level) =>
        level.SetRemoteData(new()
        {
            Count = Int(row, countDescriptor),
            Speed = Int(row, speedDescriptor),
            Radius = Int(row, radiusDescriptor),
            Damage = Int(row, damageDescriptor),
        });
}
