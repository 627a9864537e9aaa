using Brakkel.Composition;

namespace Brakkel.Modes;

/// There is no tutorial yet: every player counts as one who has been through it.
public sealed class TutorialService(SignalBus signalBus)
{
    public bool IsGameplayTutorialActive() => false;
    public bool TryStartMoveJoystickTutorial() => false;

    public void CheckData()
    {
        signalBus.Fire(new SignalTutorialComplete(TutorialType.Gameplay));
        signalBus.Fire(new SignalTutorialComplete(TutorialType.Meta));
    }
}
