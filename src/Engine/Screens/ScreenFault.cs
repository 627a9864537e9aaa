namespace Brakkel.Engine;

/// <summary>A mistake in a screen file. It is reported by the code that catches it, which knows the screen that was being built.</summary>
public sealed class ScreenFault(ScreenLine line, string problem) : Exception($"{line.Place}: {line.Kind}: {problem}")
{
    /// <summary>Reports the mistake. `user` is the screen's line that uses the block with the mistake, or null when there is none.</summary>
    internal void Report(ScreenLine? user) =>
        ContentReport.Mistake(user is null ? line.Place : $"{user.Place} ({line.Place})", line.Kind, problem);
}
