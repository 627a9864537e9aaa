using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Modes;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>The death of enemies in a duel: each one's head rolls away from the last blow, looks at the player and disappears.</summary>
sealed class DuelHeadScene : GalleryScene
{
    public override string Name => "Characters: heads of a duel";
    public override float BestMoment => 1.2f;

    public override void Open()
    {
        RoomSketch.Lawn(12, 20);
        BattleStage.Open(6);
        var refs = new SceneObject("Game").AddComponent<GameSceneRefs>();
        (refs.gameRoot, refs.gameCamera) = (refs.Transform, Look(new(0, 0.6f, 1), 10));
        for (int i = -1; i <= 1; i++)
        {
            var enemy = BattleStage.AddEnemy("Grunt", new(i * 1.8f, 0, 0));
            var drop = new HeadDropController();
            drop.Init(enemy);
            drop.Enable();
            var way = Vector3.UnitZ.Turned(i * 30);
            BattleStage.Hit(enemy, 1, way);
            Tweens.After(0.8f, () => BattleStage.Hit(enemy, 9999, way, new()));
        }
    }
}
