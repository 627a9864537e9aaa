using Brakkel.Battle.Enemies;
using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

public class EnemyManager : CharacterManager
{
    public EnemyInfo EnemyInfo { get; private set; } = null!;
    public override NavMeshAgentAvoidancePriority NavMeshAgentAvoidancePriority => EnemyInfo.NavMeshAgentAvoidancePriority;

    public void Initialize(string id, SkinHandler skin, int attackGroup)
    {
        EnemyInfo = DataHub.Instance.Enemies.GetEnemyInfo(id) ?? throw new ArgumentException($"There is no enemy '{id}'.");
        Initialize(EnemyInfo, attackGroup);
    }
}
