namespace Brakkel.Platform;

public interface ILoggerSettings
{
    /// <summary>The number of characters of a stack trace that are reported.</summary>
    int StackTraceLimit { get; set; }
}
