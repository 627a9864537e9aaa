using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Tests.UI;

/// The whole game, without a window, with a new player in his second level. The story is told already, and it asks for a hero.
public abstract class RunningBattleTest : GameTest
{
    protected RunningBattleTest()
    {
        GameContent.Register();
        Veteran.StartGame();
        while (States.State == EGameState.LoadingCore)
            GameLoop.Frame();
        EnterBattle();
    }

    /// The campaign's present level; whoever has a story to tell is hurried through it.
    protected static void EnterBattle()
    {
        ServicesHub.Instance.LevelService.SetLocation(null);
        States.SetState(EGameState.InGame);
        var story = Get<UiViewDialogPresenter>();
        while (story.IsShow())
        {
            story.OnBackButtonPressed();
            GameLoop.Frame();
        }
    }

    protected static IStateChangeController States => GameStart.ProjectContainer.Resolve<IStateChangeController>();
    protected static IPlayer Player => GameStart.ProjectContainer.Resolve<IPlayer>();
    protected static EventsService Events => (EventsService)ServicesHub.Instance.EventsService;
    protected static T Get<T>() where T : class => ServicesHub.Instance.CurrentSceneDiContainer!.Resolve<T>();

    /// Null while it cannot be seen.
    protected static T? Shown<T>() where T : UiView => Scenery.FindComponent<T>();

    protected static void Finish(bool isWin) => Events.LevelEvents.FinishLevel(new(ServicesHub.Instance.LevelService.CurrentLevelData!, isWin, null));
}
