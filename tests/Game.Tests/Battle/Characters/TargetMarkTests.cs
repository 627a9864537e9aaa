using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Tests.Battle;

public class TargetMarkTests : GameTest
{
    readonly EnemyManager enemy;

    public TargetMarkTests()
    {
        BattleStage.Open();
        enemy = BattleStage.AddEnemy("Brute", new(1, 0, 2));
    }

    void Aim(bool isOn, Transform? at = null) => BattleStage.Hub.EventsService.CharacterEvents.ChangePlayerTarget(at ?? enemy.Transform, isOn);
    CharacterTargetMarkerView Mark => enemy.GetComponentInChildren<CharacterTargetMarkerView>(includeInactive: true)!;

    [Fact]
    public void An_enemy_is_marked_as_long_as_one_hero_aims_at_it()
    {
        Aim(true, new SceneObject("other").Transform);
        Assert.Null(enemy.GetComponentInChildren<CharacterTargetMarkerView>(includeInactive: true));
        Aim(true);
        Aim(true);
        GameLoop.Advance(0.3);
        Assert.Equal((new Vector3(enemy.EnemyInfo.CrosshairScale), new Vector3(1, 0, 2)), (Mark.Transform.LocalScale, Mark.Transform.Position));
        Aim(false);
        GameLoop.Advance(1);
        Assert.True(Mark.SceneObject.IsActive);
        Aim(false);
        GameLoop.Advance(0.15);
        Assert.Equal(enemy.EnemyInfo.CrosshairScale, Mark.Transform.LocalScale.X);
        GameLoop.Advance(0.4);
        Assert.False(Mark.SceneObject.IsActive);
    }

    [Fact]
    public void Aimed_at_again_in_time_it_stays()
    {
        Aim(true);
        GameLoop.Advance(0.3);
        Aim(false);
        GameLoop.Advance(0.1);
        Aim(true);
        GameLoop.Advance(1);
        Assert.True(Mark.SceneObject.IsActive);
        enemy.Root.IsActive = false;
        Assert.False(Mark.SceneObject.IsActive);
    }
}
