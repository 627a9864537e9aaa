using System.Numerics;
using Brakkel.Engine;
using Brakkel.Sound;
using NSubstitute;

namespace Brakkel.Tests.Sound;

public class CharacterSoundTests : GameTest
{
    [Fact]
    public void An_enemy_is_heard_when_it_strikes_is_struck_and_dies()
    {
        BattleStage.Open();
        var sounds = Substitute.For<ISoundService>();
        var heard = new List<string?>();
        sounds.PlaySound(Arg.Do<string?>(heard.Add), Arg.Any<Vector3>(), Arg.Any<bool>());
        sounds.PlaySoundFromSoundSet(Arg.Do<string?>(heard.Add), Arg.Any<Vector3>(), Arg.Any<bool>());
        BattleStage.Hub.Use(sounds);
        var grunt = BattleStage.AddEnemy("Grunt", Vector3.Zero);
        BattleStage.Hub.EventsService.CharacterEvents.CharacterAttack(grunt);
        BattleStage.Hit(grunt, 1);
        BattleStage.Hit(grunt, 1000);
        GameLoop.Frame();
        Assert.Equal(["enemy_attack_set", "mossback_damage_set", "mossback_damage_set", "enemy_death"], heard);
    }
}
