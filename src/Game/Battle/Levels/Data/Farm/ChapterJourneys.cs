namespace Brakkel.Battle.Levels;

public class ChapterJourneys
{
    public List<Location> Journeys = [];
}
