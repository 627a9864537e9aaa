using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public sealed class ResetRotationSpeed : TreeTask
{
    protected override void WhenStarted()
    {
        if (GetComponent<ICharacterManager>() is { } character)
            character.RotationController.ResetRotationSpeed();
        else
            Log.Error("ResetRotationSpeed node error ICharacterManager not found");
    }
}
