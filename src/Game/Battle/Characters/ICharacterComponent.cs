namespace Brakkel.Battle.Characters;

/// <summary>A part of a character.</summary>
public interface ICharacterComponent
{
    /// <summary>Called once, when the character is first shown.</summary>
    void Enable();
}
