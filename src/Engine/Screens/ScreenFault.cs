namespace Brakkel.Engine;

/// Something in a screen's file that cannot be read; whoever knows which screen it is for reports it.
public sealed class ScreenFault(ScreenLine line, string problem) : Exception($"{line.Place}: {line.Kind}: {problem}")
{
    /// `user` is the line of the screen that uses the block in which the fault lies.
    internal void Report(ScreenLine? user) =>
        ContentReport.Mistake(user is null ? line.Place : $"{user.Place} ({line.Place})", line.Kind, problem);
}
