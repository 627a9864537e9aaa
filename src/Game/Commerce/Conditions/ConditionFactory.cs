using Brakkel.Composition;

namespace Brakkel.Commerce;

/// <summary>Creates conditions from the cells of a table.</summary>
public static class ConditionFactory
{
    public const string ConditionTypeSheetKey = "Condition Type {0}";
    public const string ConditionValueSheetKey = "Condition Value {0}";

    public static List<ICondition> CreateConditionsByRemoteData(SheetRow row, int maxConditionsNumber)
    {
        var conditions = new List<ICondition>();
        for (int i = 1; i <= maxConditionsNumber; i++)
        {
            string typeColumn = string.Format(ConditionTypeSheetKey, i);
            if (!row.Has(typeColumn))
                continue;
            var type = row.GetEnum<ConditionType>(typeColumn);
            conditions.Add(row.Make(string.Format(ConditionValueSheetKey, i), $"value of {type}", value =>
            {
                var condition = CreateCondition(type);
                condition.SetRemoteData(value);
                return condition;
            }));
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
