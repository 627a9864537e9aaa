using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// One enemy after the other gets its last blow, each row from another weapon: bodies tumble, weapons fly, colours fade,
/// and nothing is left. Every fourth is frozen. Then the next ones come.
sealed class DeathsScene : GalleryScene
{
    const float Round = 5;

    static readonly string[] kinds = ["Grunt", "Slinger", "Rattler", "SkeletonArcher", "Brute", "Wisp", "Bull", "Caller", "Grunt", "Bulwark", "Rattler", "Slinger"];
    static readonly string[] weapons = ["Arrow", "Axe", "GnomeBomb"];

    public override string Name => "Characters: deaths";
    public override float BestMoment => 1.9f;

    public override void Open()
    {
        RoomSketch.Lawn(16, 24);
        BattleStage.Open(9);
        new SceneObject("Rounds").AddComponent<Rounds>();
        Look(new(0, 0, 1.5f), 14);
    }

    sealed class Rounds : Component
    {
        readonly List<EnemyManager> enemies = [];

        protected override void WhenStarted() => this.StartRoutine(Play());

        IEnumerable<Wait?> Play()
        {
            for (; ; )
            {
                for (int i = 0; i < kinds.Length; i++)
                {
                    var enemy = BattleStage.Hub.AssetServices.Enemy.InstantiateEnemy(kinds[i], null, new((i % 4 - 1.5f) * 1.9f, 0, 3 - i / 4 * 2.4f))!;
                    enemy.Transform.LocalEulerAngles = new(0, 180, 0);
                    enemies.Add(enemy);
                }
                yield return Wait.Seconds(0.4f);
                for (int i = 0; i < kinds.Length; i++)
                {
                    if (i % 4 == 3)
                        enemies[i].SkinHandler.SetFreeze(1);
                    var push = Assets.Load<BulletData>("Prefabs/Bullets/Bullets_" + weapons[i / 4])!.PushParameters;
                    BattleStage.Hit(enemies[i], 100, Vector3.UnitZ.Turned(Luck.Range(-35f, 35f)), push);
                    BattleStage.Hit(enemies[i], 999, Vector3.UnitZ.Turned(Luck.Range(-35f, 35f)), push);
                    yield return Wait.Seconds(0.15f);
                }
                yield return Wait.Seconds(Round - 2);
                foreach (var enemy in enemies)
                    Scenery.Destroy(enemy.SceneObject);
                enemies.Clear();
            }
        }
    }
}
