using Brakkel.Composition;

namespace Brakkel.Commerce;

/// Makes conditions from the cells of a table.
public static class ConditionFactory
{
    public const string ConditionTypeSheetKey = "Condition Type {0}";
    public const string ConditionValueSheetKey = "Condition Value {0}";

    public static List<ICondition> CreateConditionsByRemoteData(SheetRow row, int maxConditionsNumber)
    {
        var conditions = new List<ICondition>();
        for (int i = 1; i <= maxConditionsNumber; i++)
        {
            string type = row.GetString(string.Format(ConditionTypeSheetKey, i)), value = row.GetString(string.Format(ConditionValueSheetKey, i));
            if (type.Length == 0)
                continue;
            var condition = CreateCondition(Enum.Parse<ConditionType>(type));
            condition.SetRemoteData(value);
            conditions.Add(condition);
        }
        return conditions;
    }

    public static ICondition CreateCondition(ConditionType type) => type switch
    {
        ConditionType.PlayerPayType => new PlayerPayTypeCondition(),
        ConditionType.MaxReceipt => new MaxReceiptCondition(),
        ConditionType.AvgReceipt => new AvgReceiptCondition(),
        ConditionType.AvgScaledReceipt => new AvgScaledReceipt(),
        ConditionType.HasCard => new HasCardCondition(),
        ConditionType.PlayerInLocation => new PlayerInLocationCondition(),
        _ => throw new ArgumentException("There is no type " + type),
    };
}
