using System.Diagnostics;

namespace Assertions;

public static class ExceptionExtensions
{
    /// <summary>Returns the stack trace without the methods that are hidden from the debugger.</summary>
    public static string GetStackTraceWithoutHiddenMethods(this Exception e) => string.Concat(new StackTrace(e, fNeedFileInfo: true).GetFrames()
        .Where(static frame => frame.GetMethod()?.IsDefined(typeof(DebuggerHiddenAttribute), inherit: true) != true)
        .Select(static frame => new StackTrace(frame) + "\n"));
}
