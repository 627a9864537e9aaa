/*
 * Keeps the order of LeaderboardTimeSpan, because SocialGpgs casts Today and Week by their
 * numbers.
 */
namespace Modules.Gpgs.Social;

public enum TimeScope { Today, Week, AllTime }
