using Brakkel.Engine;

namespace Brakkel.Composition;

public class ExperienceData : DataAsset
{
    int[] experienceLevels = [];
    /// For each level beyond them.
    int experienceStepLevel;

    public int[] ExperienceLevels => experienceLevels;
    public int ExperienceStepLevel => experienceStepLevel;
}
