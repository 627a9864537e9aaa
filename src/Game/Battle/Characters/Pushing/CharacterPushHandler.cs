using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Pushes a character back when it is hit. Nobody moves yet.
public class CharacterPushHandler : Component
{
    /// While it is set, no push begins or goes on.
    public bool FreezePushes;

    public void Initialize(ICharacterManager character, CharacterInfo info) { }
}
