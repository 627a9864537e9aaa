using Modules.Injection;
using R3;

namespace Brakkel.Commerce;

public sealed class AvgReceiptTrigger : BaseTrigger<AvgReceiptTriggerConditionData>
{
    [Inject] IAPStatService iapStatService = null!;

    protected override void Watch(AvgReceiptTriggerConditionData data) => iapStatService.OnAvgReceiptChanged
        .Where(average => data.IsNeedBound ? average > data.MinValue && average < data.MaxValue : average > data.MINValueToTriggerWithOutBound)
        .Subscribe(_ => Report()).AddTo(Subscriptions);
}
