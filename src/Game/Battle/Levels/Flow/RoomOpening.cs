using Brakkel.Composition;
using Brakkel.Events;
using Brakkel.Modes;
using Brakkel.Platform;
using Brakkel.UI;
using R3;

namespace Brakkel.Battle.Levels;

/// What the player meets before he can fight in a room: a lesson, or how the duel stands, the story and then a hero.
public sealed class RoomOpening(
    TutorialService tutorialService,
    PvPService pvpService,
    UiViewIngamePvPBriefPresenter duelBriefPresenter,
    StoryDialogsController storyDialogsController,
    LentHeroes lentHeroes,
    GamePause gamePause,
    ILevelService levelService,
    IEventsService eventsService) : IDisposable
{
    readonly SerialDisposable afterStory = new(), storyPause = new();

    public void Begin(CurrentLevelData level)
    {
        bool isFirst = level.RoomIndex == 0;
        if (isFirst)
            lentHeroes.Reset();
        bool hasLesson = isFirst && tutorialService.TryStartMoveJoystickTutorial();
        if (!hasLesson && (isFirst || !DataHub.Instance.HeroesGroup.ShowHeroCardInSpellsPopup))
            TellDuel(level);
    }

    /// The player has left the battle, maybe while they were talking.
    public void BreakOff()
    {
        storyPause.Disposable = null;
        duelBriefPresenter.Hide();
    }

    public void Dispose() => afterStory.Dispose();

    void TellDuel(CurrentLevelData level)
    {
        if (level is { LevelType: LevelType.Campaign, RoomIndex: 0 } && pvpService.IsDuelActive)
            duelBriefPresenter.Show(() => TellStory(level));
        else
            TellStory(level);
    }

    /// Nobody can steer while they talk: the battle waits.
    void TellStory(CurrentLevelData level)
    {
        if (!storyDialogsController.TryShowDialogAtRoomStart())
        {
            ChooseHero(level);
            return;
        }
        storyPause.Disposable = gamePause.Hold();
        afterStory.Disposable = storyDialogsController.OnDialogClosed.Take(1).Subscribe(_ =>
        {
            storyPause.Disposable = null;
            ChooseHero(level);
        });
    }

    void ChooseHero(CurrentLevelData level)
    {
        // The player may have left while they were talking.
        if (level != levelService.CurrentLevelData)
            return;
        if (level.LevelType == LevelType.Campaign)
            lentHeroes.LendFor(level.RoomIndex);
        eventsService.LevelEvents.ShowCardsPopup(CardPopupType.Heroes);
    }
}
