using R3;

namespace Brakkel.Modes;

/// A lesson, as the tutorial's service sees it.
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
