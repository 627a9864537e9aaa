using Brakkel.Composition;
using Brakkel.Events;

namespace Brakkel.Battle.Characters;

/// <summary>The experience that a character has gained in this battle, and its level.</summary>
public class CharacterExperience
{
    ICharacterManager characterManager = null!;
    int[] experienceLevels = [];
    int experienceStepLevel;
    CharacterExperienceEvents events = null!;

    public int Level { get; set; }
    public int TargetExperience { get; set; }
    public int NowExperience { get; set; }
    public int PreviousExperience { get; set; }

    public virtual void Initialize(ICharacterManager manager, int[] levels, int stepLevel)
    {
        (characterManager, experienceLevels, experienceStepLevel) = (manager, levels, stepLevel);
        events = ServicesHub.Instance.EventsService.CharacterExperienceEvents;
        Level = 1;
        NowExperience = PreviousExperience = GetExperienceTarget(0);
        TargetExperience = GetExperienceTarget(1);
    }

    /// <summary>Returns the total experience needed to complete a level. Each level beyond the table needs the same additional amount.</summary>
    public int GetExperienceTarget(int level)
    {
        int sum = 0;
        for (int i = 0; i <= level; i++)
            sum += i < experienceLevels.Length ? experienceLevels[i] : experienceStepLevel;
        return sum;
    }

    /// <summary>Adds experience. The character rises by one level at most, however much is added.</summary>
    public void AddExperience(int experience)
    {
        NowExperience += experience;
        events.ChangeExperience(new(characterManager, this));
        if (NowExperience < TargetExperience)
            return;
        PreviousExperience = TargetExperience;
        TargetExperience = GetExperienceTarget(++Level);
        events.NewLevelExperience(new(characterManager, this));
    }
}
