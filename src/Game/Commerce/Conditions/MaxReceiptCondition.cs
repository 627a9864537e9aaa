using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Commerce;

public class MaxReceiptCondition : ICondition
{
    [Inject] IAPStatService iapStatService = null!;
    float maxReceiptValue;

    public ConditionType ConditionType => ConditionType.MaxReceipt;

    public void SetRemoteData(string remoteDataString) => maxReceiptValue = SheetDataHelper.ParseFloat(remoteDataString);

    public bool Check() => iapStatService.GetMaxReceipt() > maxReceiptValue;
}
