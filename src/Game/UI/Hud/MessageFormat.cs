namespace Brakkel.UI;

static class MessageFormat
{
    /// The text takes the place of "{}". An empty format adds nothing.
    public static string Fill(this string format, string text) => format.Length > 0 ? format.Replace("{}", text) : text;
}
