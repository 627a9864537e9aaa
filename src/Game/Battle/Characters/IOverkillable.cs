namespace Brakkel.Battle.Characters;

/// <summary>A character that can still be hit for a while after its death.</summary>
public interface IOverkillable
{
    /// <summary>Whether the time for hits after the death is over, or the character was killed again during it.</summary>
    bool IsOverkilled { get; }
}
