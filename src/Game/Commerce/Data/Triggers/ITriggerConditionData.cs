namespace Brakkel.Commerce;

/// <summary>Describes what a trigger waits for.</summary>
public interface ITriggerConditionData : ISetRemoteData
{
    TriggerCondition TriggerConditionType { get; }
}
