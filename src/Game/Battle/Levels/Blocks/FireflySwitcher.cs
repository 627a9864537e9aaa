using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Shows or hides a firefly at random, so that about half of a room's fireflies are visible.</summary>
public sealed class FireflySwitcher : Component
{
    float value;

    protected override void WhenStarted()
    {
        value = Luck.Value;
        SceneObject.IsActive = value > 0.5f;
    }
}
