namespace Brakkel.Engine;

/// What text fields copy to and paste from. The window connects it with the machine's; without one it lives in the program.
public static class Clipboard
{
    static string kept = "";
    static Func<string>? read;
    static Action<string>? write;

    public static string Text
    {
        get => read?.Invoke() ?? kept;
        set
        {
            kept = value;
            write?.Invoke(value);
        }
    }

    public static void Connect(Func<string> reading, Action<string> writing) => (read, write) = (reading, writing);
}
