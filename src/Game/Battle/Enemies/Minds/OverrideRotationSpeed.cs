using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Until <see cref="ResetRotationSpeed"/>; 0 keeps the character from turning.
public sealed class OverrideRotationSpeed : TreeTask
{
    int RotationSpeed;

    protected override void WhenStarted()
    {
        if (GetComponent<ICharacterManager>() is { } character)
            character.RotationController.OverrideRotationSpeed(RotationSpeed);
        else
            Log.Error("OverrideRotationSpeed node error ICharacterManager not found");
    }
}
