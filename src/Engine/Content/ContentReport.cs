namespace Brakkel.Engine;

/// Mistakes in content, each with its file and the member in it. The game logs them and goes on without the value;
/// the check collects them.
public static class ContentReport
{
    static List<string>? mistakes;
    static readonly SortedSet<string> unwritten = new(StringComparer.Ordinal);

    public static void Mistake(string file, string member, string text)
    {
        string line = member.Length == 0 ? $"{file}: {text}" : $"{file}: {member}: {text}";
        if (mistakes is not null)
            mistakes.Add(line);
        else
            Log.Error(line);
    }

    /// Content whose class is yet to be written is no mistake; it is counted.
    public static void Unwritten(string className) => unwritten.Add(className);

    /// Runs checks and gives what they found, each line once.
    public static (IReadOnlyList<string> Mistakes, IReadOnlyCollection<string> Unwritten) Collect(params IEnumerable<Action> checks)
    {
        mistakes = [];
        unwritten.Clear();
        foreach (var check in checks)
            try
            {
                check();
            }
            catch (Exception error)
            {
                mistakes.Add(error.Message);
            }
        var found = mistakes.Distinct().ToList();
        mistakes = null;
        return (found, [.. unwritten]);
    }
}
