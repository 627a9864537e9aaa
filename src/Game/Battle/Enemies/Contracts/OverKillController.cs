using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Enemies;

/// Every enemy has one. It does not end anyone yet.
public sealed class OverKillController(ICharacterManager characterManager, EnemyInfo enemyInfo) : IOverKillController, ICharacterComponent
{
    public ICharacterManager CharacterManager => characterManager;
    public bool IsOverKillEnabled => enemyInfo.IsOverkillEnabled;
    public bool IsOverKillActive { get; private set; }
    public bool IsOverKilled { get; private set; }

    public void Enable() { }
}
