namespace Assertions;

/// <summary>Thrown when an assertion fails. The stack trace starts at the code that made the check, not inside the check itself.</summary>
public sealed class AssertionException(string message) : Exception(message)
{
    string? stacktrace;

    public override string StackTrace => stacktrace ??= this.GetStackTraceWithoutHiddenMethods();
}
