using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

public sealed class IceWizardSquadBuffRemoteDataSetter : SquadBuffRemoteDataSetter<IceWizardSquadBuff>
{
    string percentageToApplyBuffDescriptor = "";
    string slowdownPercentageDescriptor = "";
    string lifeTimeDescriptor = "";

    protected override void SetRemoteData(SheetRow row, IceWizardSquadBuff level) =>
        level.SetRemoteData(Int(row, percentageToApplyBuffDescriptor, 100), Int(row, slowdownPercentageDescriptor), Int(row, lifeTimeDescriptor));
}
