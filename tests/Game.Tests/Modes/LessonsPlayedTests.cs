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
        var player = new Newcomer(journal, isRestless: Environment.GetEnvironmentVariable("RESTLESS") is not null);
        HashSet<int> left = [];
        try
        {
            for (int lesson = Step; lesson <= LastLesson; lesson = Step)
            {
                player.PlayUntil(() => Step > lesson);
                journal.Add($"--- {Step}");
                if (Environment.GetEnvironmentVariable("LESSONS_COPY") is { } to) { GameLoop.Advance(1); System.Diagnostics.Process.Start("cp", ["-r", Folders.Data, $"{to}-{Step}"]).WaitForExit(); } // TEMP
                if (leavesAtEachLesson && left.Add(Step))
                    Restart();
            }
        }
        finally
        {
            File.WriteAllLines($"/tmp/lessons-journal-{seed}-{leavesAtEachLesson}.txt", journal.Concat(Logged.Where(l => l.Contains("rror") || l.Contains("xception")).Take(20)));
        }
    }

    [Fact] public void TEMP()
    {
        Start(); Luck.Seed(1);
        var pass = ServicesHub.Instance.CurrentSceneDiContainer!.Resolve<Brakkel.Modes.BattlePassService>();
        new Newcomer(journal, isRestless: Environment.GetEnvironmentVariable("RESTLESS") is not null).PlayUntil(() => pass.IsBattlePassActive, 3000);
        GameLoop.Advance(1);
        System.Diagnostics.Process.Start("cp", ["-r", Folders.Data, "/tmp/lessons-save-pass"]).WaitForExit();
    }

    [Fact] public void TEMP2()
    {
        foreach (string f in Directory.GetFiles("/tmp/lessons-save-7")) File.Copy(f, Path.Combine(Folders.Data, Path.GetFileName(f)));
        Start();
        var bar = Scenery.FindComponent<Brakkel.UI.UiViewsMainMenuButtonsBar>()!;
        var veil = Scenery.FindComponent<Brakkel.UI.UiViewTutorial>(true)!;
        var t = new List<string>();
        for (int i = 0; i < 1200; i++) { if (i < 3) GameLoop.Step(0.8); t.Add($"{Clock.RealTime:0.00} step {Step} bar {bar.Transform.SiblingIndex} veil {veil.Transform.SiblingIndex} {veil.IsShow}"); GameLoop.Frame(); }
        File.WriteAllLines("/tmp/lessons-order.txt", t);
    }

    public static IEnumerable<TheoryDataRow<int>> TempSeeds => Enumerable.Range(int.Parse(Environment.GetEnvironmentVariable("FROM") ?? "0"), int.Parse(Environment.GetEnvironmentVariable("COUNT") ?? "0")).Select(i => new TheoryDataRow<int>(i));
    [Theory, MemberData(nameof(TempSeeds))] public void TEMP3(int seed)
    {
        Start(); Luck.Seed(seed);
        var player = new Newcomer(journal, isRestless: seed % 2 == 0);
        int quits = 0;
        try {
            while (Step <= LastLesson)
            {
                double quitAt = Clock.RealTime + (quits < 12 ? Luck.Range(3f, 90f) : 99999);
                player.PlayUntil(() => Step > LastLesson || Clock.RealTime > quitAt, 2500);
                if (Step > LastLesson) break;
                quits++;
                journal.Add("=== quit at " + Step);
                uint luck = (uint)Luck.Range(0, 100000);
                Restart();
                Luck.Seed((int)luck);
                player = new Newcomer(journal, isRestless: seed % 2 == 0);
            }
        } finally { File.WriteAllLines($"/tmp/lessons-fuzz-{seed}.txt", journal.Concat(Logged.Where(l => l.Contains("xception") || l.Contains("rror:")).Take(20))); }
    }
}
