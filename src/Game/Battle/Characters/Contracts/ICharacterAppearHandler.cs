namespace Brakkel.Battle.Characters;

/// How a character comes into the battle.
public interface ICharacterAppearHandler
{
    /// Shows it, and calls back when it has appeared.
    void TryPerformAction(Action<ICharacterManager> onComplete);
}
