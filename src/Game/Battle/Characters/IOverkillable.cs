namespace Brakkel.Battle.Characters;

/// A character that can still be struck after its death.
public interface IOverkillable
{
    /// The time for that is over.
    bool IsOverkilled { get; }
}
