using R3;

namespace Brakkel.Events;

/// <summary>The events of experience that characters gain in a battle.</summary>
public sealed class CharacterExperienceEvents
{
    readonly Subject<ExperienceInfo> experienceChanged = new();
    readonly Subject<ExperienceInfo> experienceLevelIncreased = new();

    public Observable<ExperienceInfo> ExperienceChanged => experienceChanged.AsObservable();
    public void ChangeExperience(ExperienceInfo info) => experienceChanged.OnNext(info);

    public Observable<ExperienceInfo> ExperienceLevelIncreased => experienceLevelIncreased.AsObservable();
    public void NewLevelExperience(ExperienceInfo info) => experienceLevelIncreased.OnNext(info);
}
