using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Lets about half of a room's fireflies shine.
public sealed class FireflySwitcher : Component
{
    float value;

    protected override void WhenStarted()
    {
        value = Luck.Value;
        SceneObject.IsActive = value > 0.5f;
    }
}
