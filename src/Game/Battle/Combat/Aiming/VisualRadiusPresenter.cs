using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Reserved for a ring that shows how far a character reaches.
public sealed class VisualRadiusPresenter : Component
{
    public void Initialize(CharacterVfxsInfo? effects, float radius) { }
}
