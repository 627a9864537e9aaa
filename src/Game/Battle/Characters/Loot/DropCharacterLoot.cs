using Brakkel.Battle.Enemies;

namespace Brakkel.Battle.Characters;

/// What an enemy leaves behind. It drops nothing yet.
public sealed class DropCharacterLoot(ICharacterManager characterManager, EnemyInfo enemyInfo) : ICharacterComponent
{
    float countMultiplierChance;
    int countMultiplier;
    int cupsCount;

    public ICharacterManager CharacterManager => characterManager;
    public EnemyInfo EnemyInfo => enemyInfo;

    public void Enable() { }
    public void SetCupsCount(int count) => cupsCount = count;
    public void SetCountMultiplier(float chance, int multiplier) => (countMultiplierChance, countMultiplier) = (chance, multiplier);
}
