namespace Modules.Tarnlet.ContentDatabase;

/// The catalogue of everything that can be collected.
public interface IContentDatabase
{
    /// Null, with a line in the log, where nothing has this id.
    IContentItem? Get(string id);
}
