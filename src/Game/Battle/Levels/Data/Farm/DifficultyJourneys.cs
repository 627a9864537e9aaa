namespace Brakkel.Battle.Levels;

/// One difficulty of the farm.
public class DifficultyJourneys
{
    /// Tickets a level.
    public int Price;
    /// Levels a day.
    public int CompletionsCount;
    public List<ChapterJourneys> JourneysInChapters = [];
    /// By how far the player has come in the campaign.
    public List<DifficultyParameters> ParametersByLocation = [];
}
