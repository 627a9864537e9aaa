using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

public partial interface ICharacterBehaviorSkill : IDisposable
{
    /// Null until initialised.
    BehaviourTree? BehaviorTree { get; }

    ICharacterBehaviorSkill Copy();
    void Initialize(ICharacterManager characterManager);
}
