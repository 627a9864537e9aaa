namespace Brakkel.Meta;

public enum EChestState
{
    /// <summary>The waiting time hasn't started yet.</summary>
    Lock,
    Progress,
    /// <summary>The chest can be opened.</summary>
    Collect,
    /// <summary>There is no such chest.</summary>
    None,
}
