namespace Brakkel.Commerce;

/// For whom an offer is.
public interface ICondition : ISetRemoteData
{
    ConditionType ConditionType { get; }
}
