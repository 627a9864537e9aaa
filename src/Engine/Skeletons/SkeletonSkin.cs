namespace Brakkel.Engine;

/// <summary>A look of a skeleton, which defines the picture that each slot shows.</summary>
public sealed record SkeletonSkin(string Name, IReadOnlyDictionary<string, string> Attachments);
