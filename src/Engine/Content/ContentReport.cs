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

    /// Looks at one file. What cannot even be looked at is its mistake.
    public static void Look(string file, Action look)
    {
        try
        {
            look();
        }
        catch (Exception error)
        {
            Mistake(file, "", error.Message);
        }
    }

    /// A screen whose class is yet to be made is no mistake; it is counted.
    public static void Unwritten(string name) => unwritten.Add(name);

    /// Runs checks and gives what they found, each line once. What is logged as an error meanwhile is a mistake too.
    public static (IReadOnlyList<string> Mistakes, IReadOnlyCollection<string> Unwritten) Collect(params IEnumerable<Action> checks)
    {
        mistakes = [];
        unwritten.Clear();
        Log.Written += KeepErrors;
        foreach (var check in checks)
            try
            {
                check();
            }
            catch (Exception error)
            {
                mistakes.Add($"{check.Method.DeclaringType?.Name}: {error.Message}");
            }
        Log.Written -= KeepErrors;
        var found = mistakes.Distinct().ToList();
        mistakes = null;
        return (found, [.. unwritten]);
    }

    static void KeepErrors(string text, string trace, LogLevel level)
    {
        // Some write the stack after the error, as a line of its own.
        if (level >= LogLevel.Error && !text.StartsWith("   at ", StringComparison.Ordinal))
            mistakes?.Add(text);
    }
}
