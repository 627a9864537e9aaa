/*
 * Tells whether a leaderboard covers all players or just friends.
 */
namespace Modules.Gpgs.Social;

public enum UserScope { Everybody, Friends }
