using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Levels;

/// Runs the queues of waves of a room. None comes yet.
public sealed class SmartSpawner
{
    public bool AllMobsSpawned { get; private set; }

    public void StartSpawn(int roomIndex) => AllMobsSpawned = true;
    public void RemoveCharacter(ICharacterManager enemy) { }
    public void Deactivate() { }
    public void Dispose() => AllMobsSpawned = false;
}
