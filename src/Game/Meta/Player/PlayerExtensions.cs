using Brakkel.Composition;

namespace Brakkel.Meta;

public static class PlayerExtensions
{
    /// <summary>Returns the player's next campaign level, counted from 0 through all chapters.</summary>
    public static int AbsoluteLevel(this IPlayer player) => DataHub.Instance.Chapter.GetAbsoluteLevel(player.CurrentChapter, player.CurrentLevel);
}
