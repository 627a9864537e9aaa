namespace Modules.Gpgs.Social;

/// The first rank counts as 1.
public readonly record struct RankRange(int From, int Count);
