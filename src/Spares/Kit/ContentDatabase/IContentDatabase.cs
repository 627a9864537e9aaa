namespace Modules.Tarnlet.ContentDatabase;

/// <summary>The catalogue of everything that can be collected.</summary>
public interface IContentDatabase
{
    /// <summary>Returns null and logs a message when there is no item with this id.</summary>
    IContentItem? Get(string id);
}
