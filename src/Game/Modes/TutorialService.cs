using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.Modes;

/// There is no tutorial yet: every player counts as one who has been through it, and through the first level, where it takes place.
public sealed class TutorialService(SignalBus signalBus, IPlayer player)
{
    public bool IsGameplayTutorialActive() => false;
    public bool IsMetaTutorialActive(bool includeAdditionalTutorials) => false;
    public bool TryStartMoveJoystickTutorial() => false;

    public void CheckData()
    {
        if (player is { CurrentChapter: 0, CurrentLevel: 0 })
            player.SetCurrentLevel(1);
        signalBus.Fire(new SignalTutorialComplete(TutorialType.Gameplay));
        signalBus.Fire(new SignalTutorialComplete(TutorialType.Meta));
    }
}
