namespace Brakkel.Campaign;

/// <summary>
/// Plays the same levels under several conditions, and prints for each hero and enemy what became of its attacks. The attacks
/// of a character should not depend on the frame rate, and hardly on walls. When they do, something in the game is wrong.
/// </summary>
static class Attacks
{
    public static void Compare(List<PlayedLevel> levels, IEnumerable<int> seeds, string[] manners, string[] rates)
    {
        Trial[] trials = [.. from manner in manners from rate in rates select new Trial(Enum.Parse<Manner>(manner, ignoreCase: true), int.Parse(rate))];
        foreach (var level in levels)
            foreach (int seed in seeds)
                foreach (var trial in trials)
                    trial.Play(level, seed);
        Console.WriteLine($"{"",-36}{Tally.Heading}");
        foreach (string who in trials.SelectMany(static t => t.Tallies.Keys).Distinct().Order(StringComparer.Ordinal))
            foreach (var trial in trials)
                if (trial.Tallies.TryGetValue(who, out var tally) && !tally.IsEmpty)
                    Console.WriteLine($"{who,-22}{trial.Name,-14}{tally}");
    }
}
