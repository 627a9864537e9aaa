namespace Brakkel.UI;

static class DuelShares
{
    /// How much of both scores each player has, for bars that are never empty.
    public static (float Player, float Bot) Of(int playerScore, int botScore, float min, float max)
    {
        float share = playerScore + botScore == 0 ? 0.5f : playerScore / (float)(playerScore + botScore);
        return (Math.Clamp(share, min, max), Math.Clamp(1 - share, min, max));
    }
}
