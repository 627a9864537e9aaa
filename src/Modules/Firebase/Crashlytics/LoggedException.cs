namespace Modules.Firebase;

/// <summary>An exception that is recreated from its text and stack trace in the log.</summary>
sealed class LoggedException(string text, string trace) : Exception(text)
{
    public override string StackTrace => trace;
}
