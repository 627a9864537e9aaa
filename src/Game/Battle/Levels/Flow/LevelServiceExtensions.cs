using Brakkel.Meta;

namespace Brakkel.Battle.Levels;

public static class LevelServiceExtensions
{
    /// The next one of the player's campaign, counted from 0 through all chapters.
    public static int LevelOf(this ILevelService levels, IPlayer player) => levels.GetAbsoluteLevelForChapter(player.CurrentChapter, player.CurrentLevel);
}
