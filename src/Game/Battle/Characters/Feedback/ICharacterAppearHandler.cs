namespace Brakkel.Battle.Characters;

/// How a character comes into the battle.
public interface ICharacterAppearHandler
{
    /// Shows it, and calls back when it has appeared. A second call does nothing.
    void TryPerformAction(Action<ICharacterManager>? onComplete);
}
