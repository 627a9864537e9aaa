using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Sends one wave of enemies after another, with all kinds, huge ones and shooters among them. Each beaten wave clears the room.</summary>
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
            hub.EnemyService.DelayedEnemySpawn(PlaceNear(hub.HeroesGroupService.AveragePosition, way * (5 + i % 2)), Kinds[i], _ => coming--);
        }
    }

    /// <summary>Finds a place one step inland, because from the shore, the first blow would throw an enemy onto the water.</summary>
    public static Vector3 PlaceNear(Vector3 squad, Vector3 way)
    {
        const float step = 2;
        Walking.Nearest(squad + way, out var place);
        Walking.Nearest(place + Vector3.Normalize(squad - place) * step, out place);
        return place;
    }
}
