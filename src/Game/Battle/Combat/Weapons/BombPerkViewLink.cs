using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Provides the template for the bombs of a hero. Part of the skin of heroes that can lay bombs.</summary>
public sealed class BombPerkViewLink : Component
{
    [Bound] BombView template = null!;

    public BombView GetBombViewTemplate() => template;

    /// <summary>Does nothing, because heroes don't show that they can lay bombs.</summary>
    public void DisplayPerkActivation() { }
}
