using R3;

namespace Brakkel.Modes;

/// What a step of the tutorial does. Content names the kind.
public interface ITutorialStep : IDisposable
{
    /// With the step's index.
    Observable<int> OnComplete { get; }
    Observable<Unit> OnStart { get; }
    TutorialStepInfo StepInfo { get; set; }
    int Index { get; }

    void Activate();
    void ForceFinishStep();
}
