namespace Brakkel.Battle.Characters;

/// <summary>The way in which a character enters the battle.</summary>
public interface ICharacterAppearHandler
{
    /// <summary>Lets the character appear, and calls back when it has appeared. Further calls do nothing.</summary>
    void TryPerformAction(Action<ICharacterManager>? onComplete);
}
