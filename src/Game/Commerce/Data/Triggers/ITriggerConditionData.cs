namespace Brakkel.Commerce;

/// What a trigger waits for.
public interface ITriggerConditionData : ISetRemoteData
{
    TriggerCondition TriggerConditionType { get; }
}
