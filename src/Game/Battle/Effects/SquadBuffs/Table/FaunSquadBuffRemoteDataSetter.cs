using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class FaunSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<FaunSquadBuff>
{
    string chanceToApplyBuff = "";

    protected override void SetRemoteData(SheetRow row, FaunSquadBuff level) =>
        level.SetRemoteData(Float(row, chanceToApplyBuff, 100));
}
