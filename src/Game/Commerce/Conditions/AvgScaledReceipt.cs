using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Commerce;

public class AvgScaledReceipt : ICondition
{
    [Inject] IAPStatService iapStatService = null!;
    float avgScaledReceiptValue;

    public ConditionType ConditionType => ConditionType.AvgScaledReceipt;

    public void SetRemoteData(string remoteDataString) => avgScaledReceiptValue = SheetDataHelper.ParseFloat(remoteDataString);

    public bool Check() => iapStatService.GetAvgScaledReceipt(DataHub.Instance.OfferData.PercentDecreaseAvgReceipt) > avgScaledReceiptValue;
}
