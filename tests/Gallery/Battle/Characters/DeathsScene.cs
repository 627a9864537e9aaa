using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// One enemy after the other gets its last blow: bodies tumble, weapons fly, colours fade, and nothing is left. Then the next ones come.
sealed class DeathsScene : GalleryScene
{
    static readonly string[] kinds = ["Grunt", "Slinger", "Rattler", "SkeletonArcher", "Brute", "Huffstool", "Bull", "Wisp", "Caller", "Bulwark", "Grunt", "Grunt"];

    public override string Name => "Characters: deaths";
    public override float BestMoment => 1.5f;

    public override void Open()
    {
        RoomSketch.Lawn(16, 24);
        BattleStage.Open(9);
        for (int i = 0; i < kinds.Length; i++)
        {
            var enemy = BattleStage.AddEnemy(kinds[i], new((i % 3 - 1) * 2.4f, 0, 4.5f - i / 3 * 2.4f));
            enemy.Transform.LocalEulerAngles = new(0, 180, 0);
            enemy.SceneObject.AddComponent<Doomed>().Moment = 0.4f + i * 0.25f;
        }
        Look(new(0, 0, 1.5f), 14);
    }

    sealed class Doomed : Component
    {
        public float Moment;

        protected override void WhenStarted() => this.StartRoutine(Fall());

        IEnumerable<Wait?> Fall()
        {
            yield return Wait.Seconds(Moment);
            var way = Vector3.UnitZ.Turned(Luck.Range(-40f, 40f));
            BattleStage.Hit(this.GetComponent<EnemyManager>()!, 9999, way, new() { pushTiles = 0.2f, pushTime = 0.15f });
        }
    }
}
