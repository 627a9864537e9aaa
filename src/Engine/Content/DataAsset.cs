namespace Brakkel.Engine;

/// Settings and balance written by designers, one file each. Loaded once, shared by all, and never changed by the game.
public abstract class DataAsset
{
    /// The file's name.
    public string Name { get; internal set; } = "";

    /// Another of the same values; what its fields refer to is shared.
    public DataAsset Copy() => (DataAsset)MemberwiseClone();

    /// Runs once, when all fields are filled and all assets that it names are there, though these may not have run theirs.
    protected internal virtual void WhenLoaded() { }
}
