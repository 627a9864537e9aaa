namespace Brakkel.UI;

static class MessageFormat
{
    /// <summary>Inserts the text in place of "{}". An empty format returns the text unchanged.</summary>
    public static string Fill(this string format, string text) => format.Length > 0 ? format.Replace("{}", text) : text;
}
