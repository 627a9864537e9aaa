/*
 * Numbered like TimeScope, because SocialGpgs casts one to the other and sends the number to the
 * device.
 */
namespace Modules.Gpgs;

public enum LeaderboardTimeSpan { Daily, Weekly, AllTime }
