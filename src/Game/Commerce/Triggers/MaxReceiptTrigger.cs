using Modules.General.Abstraction;
using Modules.Injection;

namespace Brakkel.Commerce;

public sealed class MaxReceiptTrigger : BaseTrigger<MaxReceiptTriggerConditionData>
{
    [Inject] IIAPController iapController = null!;
    MaxReceiptTriggerConditionData data = null!;

    protected override void Watch(MaxReceiptTriggerConditionData data)
    {
        this.data = data;
        iapController.AddPurchaseCompleteListener(Check);
    }

    bool Check(IPurchaseItemResult result)
    {
        if (result is { IsSucceeded: true, StoreItem.TierPrice: var price }
            && (data.IsNeedBound ? price > data.MinValue && price < data.MaxValue : price > data.MinValueToTriggerWithOutBound))
            Report();
        return false;
    }

    public override void Dispose()
    {
        base.Dispose();
        iapController.RemovePurchaseCompleteListener(Check);
    }
}
