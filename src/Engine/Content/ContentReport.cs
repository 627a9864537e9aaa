namespace Brakkel.Engine;

/// Mistakes in content, each with its place: the file, its line or the member in it. The game logs them and goes on without the value;
/// the check collects them.
public static class ContentReport
{
    static List<(string Place, string Text)>? mistakes;
    static readonly List<(string File, string Member, Func<string?> FindFault)> questions = [];
    static readonly SortedSet<string> unwritten = new(StringComparer.Ordinal);

    /// Somebody collects them, and has time for what the game skips.
    public static bool IsChecking => mistakes is not null;

    public static void Mistake(string file, string member, string text)
    {
        string place = member.Length == 0 ? file : $"{file}: {member}";
        if (mistakes is not null)
            mistakes.Add((place, text));
        else
            Log.Error($"{place}: {text}");
    }

    /// What went wrong while a file was read.
    public static void Mistake(string file, Exception error)
    {
        if (error is ContentException named)
            Mistake(named.Place, "", named.Text);
        else
            Mistake(file, "", error.Message);
    }

    /// Looks at one file. What cannot even be looked at is its mistake.
    public static void Look(string file, Action look)
    {
        try
        {
            look();
        }
        catch (Exception error)
        {
            Mistake(file, error);
        }
    }

    /// Asks what can only be answered when all content has been read. In the game nobody asks.
    public static void AskLater(string file, string member, Func<string?> findFault)
    {
        if (IsChecking)
            questions.Add((file, member, findFault));
    }

    static void AnswerQuestions()
    {
        // An answer may have to read more.
        for (int i = 0; i < questions.Count; i++)
            if (questions[i].FindFault() is { } fault)
                Mistake(questions[i].File, questions[i].Member, fault);
    }

    /// A screen whose class is yet to be made is no mistake; it is counted.
    public static void Unwritten(string name) => unwritten.Add(name);

    /// Runs checks and gives what they found. What is logged as an error meanwhile is a mistake too.
    public static (IReadOnlyList<string> Mistakes, IReadOnlyCollection<string> Unwritten) Collect(params IEnumerable<Action> checks) => Collect([], checks);

    /// The second ones wait until the first find nothing.
    public static (IReadOnlyList<string> Mistakes, IReadOnlyCollection<string> Unwritten) Collect(IEnumerable<Action> first, IEnumerable<Action> second)
    {
        mistakes = [];
        questions.Clear();
        unwritten.Clear();
        Log.Written += KeepErrors;
        Run(first);
        if (mistakes.Count == 0)
            Run([.. second, AnswerQuestions]);
        Log.Written -= KeepErrors;
        List<string> found = [.. mistakes.Distinct().GroupBy(static m => m.Text, static m => m.Place).Select(static same => Tell(same.Key, [.. same]))];
        mistakes = null;
        return (found, [.. unwritten]);
    }

    static void Run(IEnumerable<Action> checks)
    {
        foreach (var check in checks)
            Look(check.Method.DeclaringType?.Name ?? "", check);
    }

    /// What is missing in several places is one mistake.
    static string Tell(string text, string[] places)
    {
        const int most = 3;
        string line = places[0].Length == 0 ? text : $"{places[0]}: {text}";
        return places.Length == 1 ? line
            : $"{line} (also {string.Join(", ", places.Skip(1).Take(most))}{(places.Length - 1 > most ? $" and {places.Length - 1 - most} more" : "")})";
    }

    static void KeepErrors(string text, string trace, LogLevel level)
    {
        // Some write the stack after the error, as a line of its own.
        if (level >= LogLevel.Error && !text.StartsWith("   at ", StringComparison.Ordinal))
            mistakes?.Add(("", text));
    }
}
