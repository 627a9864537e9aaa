namespace Brakkel.UI;

static class DuelShares
{
    /// <summary>Returns each player's share of the total score, kept between `min` and `max` so that no bar is empty.</summary>
    public static (float Player, float Bot) Of(int playerScore, int botScore, float min, float max)
    {
        float share = playerScore + botScore == 0 ? 0.5f : playerScore / (float)(playerScore + botScore);
        return (Math.Clamp(share, min, max), Math.Clamp(1 - share, min, max));
    }
}
