using Brakkel.Composition;
using R3;

namespace Brakkel.Modes;

/// Which lessons the player still has before him.
public sealed class TutorialStatusService(SignalBus signalBus) : IInitializable, IDisposable
{
    IDisposable? subscription;

    public TutorialType TutorialsInProgress { get; private set; } = TutorialType.All;

    public bool IsGameplayTutorialActive => TutorialsInProgress.HasFlag(TutorialType.Gameplay);
    public bool IsMetaTutorialActive => TutorialsInProgress.HasFlag(TutorialType.Meta);
    public bool IsAnyTutorialActive => TutorialsInProgress != TutorialType.None;

    public void Initialize() => subscription = signalBus.GetStream<SignalTutorialComplete>().Subscribe(signal => TutorialsInProgress &= ~signal.TutorialType);
    public void Dispose() => subscription?.Dispose();
}
