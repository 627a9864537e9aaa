using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>The stars around the head of an enemy that can still be hit after its death.</summary>
public sealed class StunEffect : Component
{
    public void Show() => SceneObject.IsActive = true;
    public void Hide() => SceneObject.IsActive = false;
}
