namespace Brakkel.Battle.Characters;

/// <summary>The sounds of one kind of character. For attacks and hits taken, either a fixed sound or a random one from a set is played.</summary>
public class CharacterSoundInfo
{
    bool playRandomAttackSoundFromSet;
    string attackSoundName = "player_hit_01";
    string attackSoundSetName = "";
    bool playRandomHitTakenSoundFromSet;
    string hitTakenSoundName = "damage_01";
    string hitTakenSoundSetName = "";
    string appearSoundName = "";
    string deathSoundName = "";

    public bool PlayRandomAttackSoundFromSet => playRandomAttackSoundFromSet;
    public string AttackSoundName => attackSoundName;
    public string AttackSoundSetName => attackSoundSetName;
    public bool PlayRandomHitTakenSoundFromSet => playRandomHitTakenSoundFromSet;
    public string HitTakenSoundName => hitTakenSoundName;
    public string HitTakenSoundSetName => hitTakenSoundSetName;
    public string AppearSoundName => appearSoundName;
    public string DeathSoundName => deathSoundName;
}
