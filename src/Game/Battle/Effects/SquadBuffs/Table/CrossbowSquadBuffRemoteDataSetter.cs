using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class CrossbowSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<CrossbowSquadBuff>
{
    string countDescriptor = "";
    string speedDescriptor = "";
    string damageDescriptor = "";
    string delayDescriptor = "";
    string arrowDelayDescriptor = "";

    protected override void SetRemoteData(SheetRow row, CrossbowSquadBuff level) =>
        level.SetRemoteData(new()
        {
            Count = Int(row, countDescriptor),
            Speed = Int(row, speedDescriptor),
            Damage = Int(row, damageDescriptor),
            Delay = Int(row, delayDescriptor),
            ArrowDelay = Float(row, arrowDelayDescriptor),
        });
}
