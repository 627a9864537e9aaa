namespace Brakkel.Battle.Characters;

/// A part of a character.
public interface ICharacterComponent
{
    /// Called once, when the character is first shown.
    void Enable();
}
