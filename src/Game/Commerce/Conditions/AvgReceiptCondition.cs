using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.Commerce;

public class AvgReceiptCondition : ICondition
{
    [Inject] IAPStatService iapStatService = null!;
    const char Seporator = ';';

    bool isBounded;
    float avgReceiptValue, minAvgBorder, maxAvgBorder;

    public ConditionType ConditionType => ConditionType.AvgReceipt;

    /// <summary>Reads the limits of the average. One number is the lower limit, and two numbers are a range.</summary>
    public void SetRemoteData(string remoteDataString)
    {
        float[] numbers = [.. remoteDataString.Split(Seporator).Select(SheetDataHelper.ParseFloat)];
        isBounded = numbers.Length > 1;
        if (isBounded)
            (minAvgBorder, maxAvgBorder) = (numbers[0], numbers[1]);
        else
            avgReceiptValue = numbers[0];
    }

    public bool Check() => iapStatService.GetAvgReceipt() is var average && (isBounded ? average > minAvgBorder && average < maxAvgBorder : average > avgReceiptValue);
}
