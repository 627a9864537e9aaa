using R3;

namespace Brakkel.Modes;

/// <summary>A lesson of the tutorial.</summary>
public interface ITutorialStep : IDisposable
{
    /// <summary>Notifies when the lesson is complete. The value is the step's index.</summary>
    Observable<int> OnComplete { get; }
    Observable<Unit> OnStart { get; }
    TutorialStepInfo StepInfo { get; set; }
    int Index { get; }

    void Activate();
    void ForceFinishStep();
}
