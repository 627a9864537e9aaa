using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A close view of how enemies die by the attacks of different heroes. One blow is enough. New enemies come every few seconds.</summary>
abstract class LastBlowScene(string by, params string[] heroes) : GalleryScene
{
    public override string Name => $"Last blows: {by}";
    public override float BestMoment => 2;

    public override void Open()
    {
        Luck.Seed(5);
        LevelStage.Open();
        LevelStage.Start(0, 0);
        LevelStage.Call(heroes);
        Camera.Main!.IsOn = false;
        Look(ServicesHub.Instance.HeroesGroupService.AveragePosition + new Vector3(0, 0.6f, 4), units: 8);
        new SceneObject("Victims").AddComponent<Victims>();
    }

    sealed class Victims : Component
    {
        const float Pause = 4;

        static readonly string[] kinds = ["Grunt", "Rattler", "Wisp", "SkeletonArcher", "Huffstool", "Bull"];

        float wait;
        int next;

        protected override void WhenUpdated()
        {
            if ((wait -= Clock.Delta) > 0)
                return;
            wait = Pause;
            var (squad, enemies) = (ServicesHub.Instance.HeroesGroupService.AveragePosition, ServicesHub.Instance.EnemyService);
            for (int i = -1; i <= 1; i++)
            {
                Walking.Nearest(squad + new Vector3(i * 1.5f, 0, 3.2f), out var place);
                enemies.DelayedEnemySpawn(place, kinds[next++ % kinds.Length], static enemy => enemy?.StatsHandler.ChangeHealth(1 - enemy.StatsHandler.Health, false, false, DamageType.None, false));
            }
        }
    }
}

sealed class ArrowsScene() : LastBlowScene("arrows", "Archer");
sealed class MalletsScene() : LastBlowScene("mallets", "Hammer");
sealed class SwordsScene() : LastBlowScene("swords", "Warrior");
sealed class BombsScene() : LastBlowScene("bombs", "GnomeBomber");
sealed class StarsScene() : LastBlowScene("stars", "Wizard");
