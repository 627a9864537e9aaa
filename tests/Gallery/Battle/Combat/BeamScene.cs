using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A fight in which King Glowhoard does nothing but sweep a ray across the squad.</summary>
sealed class BeamScene : GalleryScene
{
    const float Pause = 5;

    public override string Name => "Combat: a ray sweeps the squad";
    public override float BestMoment => 3;

    public override void Open()
    {
        Luck.Seed(5);
        LevelStage.Open();
        LevelStage.Start(1, 0);
        LevelStage.Call("Warrior", "Hammer");
        Tweens.After(1, static () =>
        {
            var squad = ServicesHub.Instance.HeroesGroupService;
            var king = BattleStage.AddEnemy("Glowhoard", squad.AveragePosition + new Vector3(0, 0, 6));
            king.MovementController.SetMovementState(isAllowed: false, isFreeState: false);
            king.Transform.Rotation = Angles.Look(-Vector3.UnitZ);
            var attack = (EnemyAttackController)king.AttackController;
            attack.SetAttackSkill(Assets.Load<BtStateCustomAttack>("Data/BehaviourStates/Attack_CrownRay")!.AttackSkill, null);
            Attack();

            void Attack()
            {
                attack.SetAttackTarget(squad.Heroes[0].Root.Transform);
                attack.StartAttackAfterHitEventAnimation(attackWithOutCheckAttackConditions: false);
                Tweens.After(Pause, Attack).TiedTo(king);
            }
        });
    }
}
