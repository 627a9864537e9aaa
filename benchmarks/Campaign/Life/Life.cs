using System.Diagnostics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Newtonsoft.Json.Linq;
using R3;

namespace Brakkel.Benchmarks;

/// A player's first days, from the first start on. After each sitting the game ends, and starts again from what it has stored.
sealed class Life(int seed, Habits habits)
{
    static readonly DateTime birth = new(2030, 3, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly string folder = Directory.CreateTempSubdirectory("brakkel-life").FullName;
    readonly Random lots = new(seed);
    readonly List<string> journal = [], troubles = [];
    Person person = null!;
    /// When the game was last started.
    DateTime start = birth;
    double lastBattle;
    int won, lost;

    static DiContainer Scene => ServicesHub.Instance.CurrentSceneDiContainer!;
    static EGameState State => GameStart.ProjectContainer.Resolve<IStateChangeController>().State;
    DateTime Now => start.AddSeconds(Clock.RealTime);

    public bool Live(int days)
    {
        Folders.Use(folder);
        person = new(lots, habits, press => journal.Add($"{Now:d. HH:mm:ss} {State} {Wealth()} {press}"));
        long began = Stopwatch.GetTimestamp();
        try
        {
            for (int day = 0; day < days; day++)
            {
                foreach (int hour in habits.Hours)
                    Sit(birth.AddDays(day).AddHours(hour).AddMinutes(lots.Next(60)));
                Console.WriteLine($"seed {seed} {habits.Name,-8} day {day + 1,2}: {Summary}, {Stopwatch.GetElapsedTime(began).TotalSeconds:0} s, {GC.GetTotalMemory(true) / 1e6:0} MB");
            }
        }
        catch (Exception error)
        {
            Complain(error.ToString());
        }
        StaticState.Reset();
        Directory.Delete(folder, recursive: true);
        return troubles.Count == 0;
    }

    string Summary { get; set; } = "";

    void Sit(DateTime from)
    {
        Start(from);
        double end = habits.Minutes * 60 * (0.5 + lots.NextDouble());
        bool leavesAnywhere = lots.Next(3) == 0;
        lastBattle = 0;
        while (Clock.RealTime < end || !leavesAnywhere && State != EGameState.InMenu)
        {
            person.Act();
            if (State == EGameState.InGame)
                lastBattle = Clock.RealTime;
            if (Clock.RealTime - lastBattle > 600 || Clock.RealTime > end + 900)
                throw new TimeoutException($"No way out. There are {string.Join(", ", Thing.FindAll().Where(static t => t.CanBeReached()).Select(static t => t.Name))}");
        }
        Summary = Describe();
        Restart();
    }

    static string Describe()
    {
        var player = ServicesHub.Instance.Player;
        return $"chapter {player.CurrentChapter + 1} level {player.CurrentLevel + 1}, power {Scene.Resolve<HeroGroupPowerService>().GetGroupPower()}, {Wealth()}";
    }

    static string Wealth()
    {
        var player = ServicesHub.Instance.Player;
        return $"{player.CurrencySoft.Value}c {player.CurrencyHard.Value}g {player.CurrencyTickets.Value}t {player.CurrencyBattlePassMedals.Value}m";
    }

    void Start(DateTime when)
    {
        StaticState.Reset();
        MainThread.Claim();
        start = when;
        Clock.SetCalendar(() => Now);
        Log.Output = static _ => { };
        Log.Written += (text, trace, kind) =>
        {
            if (kind >= LogLevel.Error)
                Complain($"{text}\n{string.Join("\n", trace.Split('\n').Where(static l => !l.Contains("at System.") && !l.Contains("Engine.Log.")).Take(8))}");
        };
        Application.ScreenSize = (1080, 1920);
        GameContent.Register();
        Luck.Seed(lots.NextInt64());
        GameStart.Run();
    }

    /// Ends the game and looks whether the next start finds what the last one has left.
    void Restart()
    {
        var left = Record.OfNow();
        left["PlayerVo"]!["SessionCount"] = (int)left["PlayerVo"]!["SessionCount"]! + 1;
        Application.ReportQuit();
        var now = Now;
        JObject? found = null;
        Start(now);
        Scene.Signals.Subscribe<SignalDataLoaded>(_ => found = Record.OfNow());
        while (found is null)
            GameLoop.Frame();
        foreach (string difference in Record.Compare(left, found))
            Complain("Loaded as something else: " + difference);
        Application.ReportQuit();
    }

    void Complain(string trouble)
    {
        if (troubles.Contains(trouble))
            return;
        troubles.Add(trouble);
        Console.WriteLine($"Seed {seed}, {habits.Name}, {Now:d. HH:mm:ss}:\n    {string.Join("\n    ", journal.TakeLast(8))}\n{trouble}");
    }
}
