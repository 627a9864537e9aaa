using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Commerce;

public class MaxReceiptTriggerConditionData : ITriggerConditionData
{
    bool isNeedBound;
    float minValueToTriggerWithOutBound;
    float minValue;
    float maxValue;

    public bool IsNeedBound => isNeedBound;
    public float MinValueToTriggerWithOutBound => minValueToTriggerWithOutBound;
    public float MinValue => minValue;
    public float MaxValue => maxValue;

    public TriggerCondition TriggerConditionType => TriggerCondition.MaxReceipt;

    /// <summary>Reads the limits of the price. One number is the lower limit, and two numbers are a range.</summary>
    public void SetRemoteData(string remoteDataString)
    {
        string[] parts = remoteDataString.Split(';');
        isNeedBound = parts.Length > 1;
        if (isNeedBound)
            (minValue, maxValue) = (SheetDataHelper.ParseFloat(parts[0]), SheetDataHelper.ParseFloat(parts[1]));
        else
            minValueToTriggerWithOutBound = int.Parse(remoteDataString, CultureInfo.InvariantCulture);
    }
}
