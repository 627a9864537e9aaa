using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Does nothing yet. Reserved for a ring that shows how far a character can attack.</summary>
public sealed class VisualRadiusPresenter : Component
{
    public void Initialize(CharacterVfxsInfo? effects, float radius) { }
}
