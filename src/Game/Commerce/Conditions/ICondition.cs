namespace Brakkel.Commerce;

/// <summary>A condition that the player must meet, for example to get an offer.</summary>
public interface ICondition : ISetRemoteData
{
    ConditionType ConditionType { get; }
    /// <summary>Returns whether the player meets the condition now. Members marked with [Inject] must be set before.</summary>
    bool Check();
}
