using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A close view of a squad that attacks enemies on a small lawn. The enemies only stand there, and new ones replace the dead.</summary>
abstract class TrainingScene(string title, string[] heroes, string enemy = "Brute") : GalleryScene
{
    public override string Name => $"Combat: {title}";
    public override float BestMoment => 2.5f;

    public override void Open()
    {
        Luck.Seed(5);
        RoomSketch.Lawn(12, 14);
        Footing.Make();
        BattleStage.Open(reach: 0);
        var refs = new SceneObject("Game").AddComponent<GameSceneRefs>();
        refs.gameRoot = refs.Transform;
        Look(at: new(0, 0, 2), units: 11);
        BattleStage.AddSquads(heroes);
        var targets = new SceneObject("Targets").AddComponent<Targets>();
        targets.Kind = enemy;
    }

    sealed class Targets : Component
    {
        static readonly Vector3[] places = [new(-2.5f, 0, 3.5f), new(0, 0, 4.5f), new(2.5f, 0, 3.5f)];

        public string Kind = "";
        float wait = 0.5f;

        protected override void WhenUpdated()
        {
            var enemies = ServicesHub.Instance.EnemyService;
            if (enemies.Enemies.Count > 0 || (wait -= Clock.Delta) > 0)
                return;
            wait = 1;
            foreach (var place in places)
            {
                var enemy = BattleStage.AddEnemy(Kind, place);
                enemy.Transform.Rotation = Angles.Look(-Vector3.UnitZ);
                if (!enemies.Enemies.Contains(enemy))
                    enemies.Enemies.Add(enemy);
                enemies.EnemiesDictionary[enemy] = enemy.Transform;
            }
        }
    }
}

sealed class IceNeedlesScene() : TrainingScene("ice needles", ["IceWizard"]);
sealed class DrumScene() : TrainingScene("drums cheer the others up", ["Shaman", "Archer"]);
