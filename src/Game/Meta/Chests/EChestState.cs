namespace Brakkel.Meta;

public enum EChestState
{
    /// Its time does not run yet.
    Lock,
    Progress,
    /// Ready to be opened.
    Collect,
    /// There is no such chest.
    None,
}
