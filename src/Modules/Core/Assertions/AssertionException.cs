namespace Assertions;

/// Its stack trace begins where the check was made, not inside the check.
public sealed class AssertionException(string message) : Exception(message)
{
    string? stacktrace;

    public override string StackTrace => stacktrace ??= this.GetStackTraceWithoutHiddenMethods();
}
