using System.Numerics;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// Three kinds of heroes clear a room by themselves. More and other enemies come as long as the squad stands.
sealed class FightScene : GalleryScene
{
    static readonly string[] kinds = ["Grunt", "Slinger", "Grunt", "Rattler", "Grunt", "SkeletonArcher", "Brute"];

    public override string Name => "Combat: a squad clears a room";
    public override float BestMoment => 6;

    public override void Open()
    {
        Luck.Seed(7);
        LevelStage.Open();
        LevelStage.Start(0, 0);
        LevelStage.Call("Archer", "Warrior", "Hammer");
        // Made after the room has begun, the enemies' service leaves its own waves out.
        new SceneObject("Waves").AddComponent<Waves>().Enemies = ServicesHub.Instance.EnemyService;
    }

    sealed class Waves : Component
    {
        public IEnemyService Enemies = null!;
        int wave, coming;

        protected override void WhenUpdated()
        {
            if (coming > 0 || Enemies.Enemies.Count > 1)
                return;
            var squad = ServicesHub.Instance.HeroesGroupService.AveragePosition;
            coming = Math.Min(5 + wave++, 12);
            for (int i = 0, count = coming; i < count; i++)
            {
                // Ahead of the squad, in a half circle.
                var way = Vector3.UnitZ.Turned(-80 + 160f * i / (count - 1));
                Walking.Nearest(squad + way * (5 + i % 3), out var place);
                Enemies.DelayedEnemySpawn(place, kinds[(i + wave) % kinds.Length], _ =>
                {
                    if (--coming == 0)
                        ServicesHub.Instance.EventsService.CharacterEvents.EnemiesWaveSpawned();
                });
            }
        }
    }
}
