namespace Brakkel.Engine;

/// Which picture each slot of a skeleton shows.
public sealed record SkeletonSkin(string Name, IReadOnlyDictionary<string, string> Attachments);
