namespace Brakkel.Commerce;

/// A trigger, as the table that uses it keeps it.
public class TriggerData(ITriggerConditionData? conditionData = null)
{
    string id = Guid.NewGuid().ToString();
    ITriggerConditionData? conditionData = conditionData;

    public string ID => id;
    public ITriggerConditionData? ConditionData => conditionData;

    public void SetConditionData(ITriggerConditionData? data) => conditionData = data;
}
