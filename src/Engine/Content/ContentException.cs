namespace Brakkel.Engine;

/// Content that cannot be read. It names its place itself, so who catches it need not know where he is.
public sealed class ContentException(string place, string text, Exception? cause = null) : IOException($"{place}: {text}", cause)
{
    /// The file, and where known the line and the member.
    public string Place => place;
    public string Text => text;
}
