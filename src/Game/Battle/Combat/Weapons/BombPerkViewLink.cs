using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Sits on the skin of a hero who can lay bombs.
public sealed class BombPerkViewLink : Component
{
    [Bound] BombView template = null!;

    public BombView GetBombViewTemplate() => template;

    /// Called when the bomb is given; the hero himself shows nothing.
    public void DisplayPerkActivation() { }
}
