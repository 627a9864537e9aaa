using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Sets the character's rotation speed until <see cref="ResetRotationSpeed"/>. At 0, the character can't turn.</summary>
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
