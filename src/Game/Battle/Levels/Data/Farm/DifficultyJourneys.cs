namespace Brakkel.Battle.Levels;

/// <summary>The levels and settings for one difficulty of the farm.</summary>
public class DifficultyJourneys
{
    /// <summary>The price of a level, in tickets.</summary>
    public int Price;
    /// <summary>The number of levels that can be completed per day.</summary>
    public int CompletionsCount;
    public List<ChapterJourneys> JourneysInChapters = [];
    /// <summary>The parameters for each level that the player can have reached in the campaign.</summary>
    public List<DifficultyParameters> ParametersByLocation = [];
}
