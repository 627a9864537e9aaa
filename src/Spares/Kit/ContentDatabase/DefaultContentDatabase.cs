namespace Modules.Tarnlet.ContentDatabase;

public sealed class DefaultContentDatabase : ContentDatabase<ContentItem>;
