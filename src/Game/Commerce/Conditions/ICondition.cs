namespace Brakkel.Commerce;

/// For whom an offer is.
public interface ICondition : ISetRemoteData
{
    ConditionType ConditionType { get; }
    /// Whether the player is meant, as things stand. Its marked members are filled by then.
    bool Check();
}
