using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class FatmanSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<FatmanSquadBuff>
{
    string hpPercentDescriptor = "";
    string damagePercentDescriptor = "";

    protected override void SetRemoteData(SheetRow row, FatmanSquadBuff level) =>
        level.SetRemoteData(new() { HpPercent = Int(row, hpPercentDescriptor), DamagePercent = Int(row, damagePercentDescriptor) });
}
