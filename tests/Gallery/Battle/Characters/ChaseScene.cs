using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>Some enemies hunt the squad around the rocks, others keep their distance from it.</summary>
sealed class ChaseScene : GalleryScene
{
    public override string Name => "Characters: chase";
    public override float BestMoment => 3.4f;

    public override void Open()
    {
        RoomSketch.Open("Chapter1/ThreeIslands", "Meadow");
        Footing.Make();
        BattleStage.Open(reach: 0);
        BattleStage.AddSquads("Warrior");
        Course.Add((1.2f, default), (1.8f, new(0.3f, 1)), (0.8f, default), (1.6f, new(-0.4f, -1)), (1, default));
        var hero = BattleStage.Hub.HeroesGroupService.Heroes[0].Root.Transform;
        for (int i = 0; i < 4; i++)
            Send("Grunt", new(i * 1.6f - 2.5f, 0, -6.5f), new NavMeshWalkMovementSkill(), hero);
        for (int i = 0; i < 2; i++)
            Send("Slinger", new(i * 4 - 2, 0, 5), new KeepingDistanceMovementSkill(), hero);
        Look(new(0, 0, 0), 19);
    }

    static void Send(string id, Vector3 at, IMovementSkill skill, Transform prey)
    {
        var enemy = BattleStage.AddEnemy(id, at);
        var movement = (EnemyMovementController)enemy.MovementController;
        movement.UpdateMovementSkill(skill, shouldCheckDistanceToTarget: true);
        movement.ChangeDestinationTarget(prey);
        enemy.RotationController.UpdateRotation(prey);
    }
}
