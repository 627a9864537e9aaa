namespace Brakkel.Benchmarks;

/// How often each kind of level and each hero has won.
sealed class Summary
{
    readonly Dictionary<string, (int Won, int Played)> results = [];

    public void Add(PlayedLevel level, Run run)
    {
        Count(level.Mode, run.IsWon);
        foreach (string hero in run.Heroes)
            Count($"with {hero}", run.IsWon);
    }

    void Count(string what, bool isWon)
    {
        var (won, played) = results.GetValueOrDefault(what);
        results[what] = (won + (isWon ? 1 : 0), played + 1);
    }

    public void Write()
    {
        foreach (var (what, (won, played)) in results.OrderBy(r => r.Key, StringComparer.Ordinal))
            Console.WriteLine($"{what,-20} won {won,4} of {played,4}");
    }
}
