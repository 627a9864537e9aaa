namespace Modules.Firebase;

/// An exception as it stands in the log.
sealed class LoggedException(string text, string trace) : Exception(text)
{
    public override string StackTrace => trace;
}
