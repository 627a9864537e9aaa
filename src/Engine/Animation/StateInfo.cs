namespace Brakkel.Engine;

/// The state that a layer of an animator is in.
/// Played is the share of its clip that is over; it goes on growing, so 2.5 is the middle of the third round.
public readonly record struct StateInfo(string? Name, int Id, float Length, bool Loops, float Played);
