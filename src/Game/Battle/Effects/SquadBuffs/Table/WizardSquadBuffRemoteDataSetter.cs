using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class WizardSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<WizardSquadBuff>
{
    string percentTake2xMannaDescriptor = "";

    protected override void SetRemoteData(SheetRow row, WizardSquadBuff level) =>
        level.SetRemoteData(Int(row, percentTake2xMannaDescriptor, 100));
}
