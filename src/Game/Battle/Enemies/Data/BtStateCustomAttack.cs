using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public class BtStateCustomAttack : DataAsset
{
    IAttackSkill? attackSkill;
    bool useCustomAnimation;
    string animationTriggerName = "";

    public IAttackSkill? AttackSkill => attackSkill;
    public bool UseCustomAnimation => useCustomAnimation;
    public string AnimationTriggerName => animationTriggerName;
}
