using System.Numerics;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Sends all kinds of enemies, huge ones and shooters among them, as long as somebody watches. Each wave clears the room.
sealed class Crowd : Component
{
    public string[] Kinds = ["Grunt", "Slinger", "Rattler", "Brute", "Grunt", "SkeletonArcher", "Grunt", "Rattler"];

    int coming, waves;

    protected override void WhenUpdated()
    {
        var hub = ServicesHub.Instance;
        if (coming > 0 || hub.EnemyService.Enemies.Count > 2)
            return;
        if (waves++ > 0)
            hub.EventsService.LevelEvents.FinishRoom(hub.LevelService.ActiveLevelController!);
        coming = Kinds.Length;
        for (int i = 0; i < Kinds.Length; i++)
        {
            var way = Vector3.UnitZ.Turned(360f * i / Kinds.Length);
            Walking.Nearest(hub.HeroesGroupService.AveragePosition + way * (5 + i % 2), out var place);
            hub.EnemyService.DelayedEnemySpawn(place, Kinds[i], _ => coming--);
        }
    }
}
