using Brakkel.Composition;

namespace Brakkel.Commerce;

public class AvgScaledReceipt : ICondition
{
    float avgScaledReceiptValue;

    public ConditionType ConditionType => ConditionType.AvgScaledReceipt;

    public void SetRemoteData(string remoteDataString) => avgScaledReceiptValue = SheetDataHelper.ParseFloat(remoteDataString);
}
