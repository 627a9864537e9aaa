using Brakkel.Engine;

namespace Brakkel.Composition;

public class ExperienceData : DataAsset
{
    int[] experienceLevels = [];
    /// <summary>The experience needed for each level beyond `experienceLevels`.</summary>
    int experienceStepLevel;

    public int[] ExperienceLevels => experienceLevels;
    public int ExperienceStepLevel => experienceStepLevel;
}
