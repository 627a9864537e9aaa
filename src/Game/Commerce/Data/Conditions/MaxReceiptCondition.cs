using Brakkel.Composition;

namespace Brakkel.Commerce;

public class MaxReceiptCondition : ICondition
{
    float maxReceiptValue;

    public ConditionType ConditionType => ConditionType.MaxReceipt;

    public void SetRemoteData(string remoteDataString) => maxReceiptValue = SheetDataHelper.ParseFloat(remoteDataString);
}
