using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;

namespace Brakkel.Tests.Meta;

/// The whole game, without a window, in its menu. It can be ended and started again.
public abstract class StoredGameTest : GameTest
{
    DateTime? now;

    protected StoredGameTest(DateTime? now = null)
    {
        this.now = now;
        GameContent.Register();
        Start();
    }

    public override void Dispose()
    {
        base.Dispose();
        // Some tests write tables of their own.
        Assets.Clear();
        GC.SuppressFinalize(this);
    }

    void Start()
    {
        if (now is not null)
            Clock.SetCalendar(() => now.Value.ToUniversalTime());
        Veteran.StartGame();
        var states = GameStart.ProjectContainer.Resolve<IStateChangeController>();
        while (states.State != EGameState.InMenu)
            GameLoop.Frame();
    }

    protected void Restart()
    {
        Application.ReportQuit();
        StaticState.Reset();
        Log.Output = Logged.Add;
        Start();
    }

    /// By local time.
    protected void SetCalendar(DateTime time) => now = time;

    /// Lets the game notice, too.
    protected void Await(DateTime time)
    {
        SetCalendar(time);
        GameLoop.Advance(61);
    }

    protected static IPlayer Player => GameStart.ProjectContainer.Resolve<IPlayer>();
    protected static EventsService Events => (EventsService)ServicesHub.Instance.EventsService;
    protected static T Get<T>() where T : class => ServicesHub.Instance.CurrentSceneDiContainer!.Resolve<T>();

    /// A campaign level, counted from 0 within its chapter, is won where the player stands.
    protected static void Win(int chapter, int level)
    {
        Player.SetCurrentChapter(chapter);
        Player.SetCurrentLevel(level);
        Events.LevelEvents.FinishLevel(new(CurrentLevelData.CreateLocation(DataHub.Instance.Chapter.GetLocation(chapter, level), 0, level, ""), true, null));
    }
}
