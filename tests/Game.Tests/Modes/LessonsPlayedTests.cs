using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Tests.Modes;

/// A new player, without a window, from the loading screen on.
public sealed class LessonsPlayedTests : GameTest
{
    const int LastLesson = 8;

    readonly List<string> journal = [];

    static int Step => ServicesHub.Instance.Player.CurrentTutorialStep;

    void Start()
    {
        Application.ScreenSize = (1080, 1920);
        GameContent.Register();
        GameStart.Run();
        while (GameStart.ProjectContainer.Resolve<IStateChangeController>().State == EGameState.LoadingCore)
            GameLoop.Frame();
    }

    void Restart()
    {
        Application.ReportQuit();
        StaticState.Reset();
        Log.Output = Logged.Add;
        Start();
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    [InlineData(3, true)]
    public void Whoever_does_what_he_is_shown_comes_through_all_lessons(int seed, bool leavesAtEachLesson)
    {
        Start();
        Luck.Seed(seed);
        var player = new Newcomer(journal);
        HashSet<int> left = [];
        try
        {
            for (int lesson = Step; lesson <= LastLesson; lesson = Step)
            {
                player.PlayUntil(() => Step > lesson);
                journal.Add($"--- {Step}");
                if (leavesAtEachLesson && left.Add(Step))
                    Restart();
            }
        }
        finally
        {
            File.WriteAllLines($"/tmp/lessons-journal-{seed}-{leavesAtEachLesson}.txt", journal.Concat(Logged.Where(l => l.Contains("rror") || l.Contains("xception")).Take(20)));
        }
    }
}
