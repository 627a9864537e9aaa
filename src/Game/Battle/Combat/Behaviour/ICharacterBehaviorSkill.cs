using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

public partial interface ICharacterBehaviorSkill : IDisposable
{
    /// <summary>The character's behaviour tree, or null until the skill is initialised.</summary>
    BehaviourTree? BehaviorTree { get; }

    ICharacterBehaviorSkill Copy();
    void Initialize(ICharacterManager characterManager);
}
