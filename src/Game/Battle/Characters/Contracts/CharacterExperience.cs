namespace Brakkel.Battle.Characters;

/// What a character has learned in this battle.
public class CharacterExperience
{
    public int Level { get; set; }
    public int TargetExperience { get; set; }
    public int NowExperience { get; set; }
    public int PreviousExperience { get; set; }
}
