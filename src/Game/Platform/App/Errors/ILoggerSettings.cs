namespace Brakkel.Platform;

public interface ILoggerSettings
{
    /// Letters of a stack trace that are reported.
    int StackTraceLimit { get; set; }
}
