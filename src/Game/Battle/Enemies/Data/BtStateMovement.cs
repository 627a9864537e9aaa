using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public class BtStateMovement : DataAsset
{
    IMovementSkill? movementSkill;

    public IMovementSkill? MovementSkill => movementSkill;
}
