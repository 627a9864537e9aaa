using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Levels;

/// A wave that has begun: so many are to come, so many have come or never will, and these are in the battle.
sealed class StartedWave(int index, SpawnWave info, int wanted)
{
    public readonly int Index = index;
    public readonly SpawnWave Info = info;
    public int Wanted = wanted;
    public readonly List<ICharacterManager> Alive = [];
    public int Appeared;
    public bool HasToldSpawned, HasToldCleared;

    public bool IsComplete => Appeared >= Wanted;
}
