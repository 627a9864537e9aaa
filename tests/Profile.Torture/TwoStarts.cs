using System.Diagnostics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Tests.Meta;

namespace Brakkel.Torture;

/// <summary>Checks that the second start of the game finds the profile as the first one has left it.</summary>
static class TwoStarts
{
    const string Card = "Archer", NewCard = "Hammer";

    public static bool Run()
    {
        string folder = Directory.CreateTempSubdirectory("brakkel-profile-").FullName;
        string left = "", found = "";
        foreach (string start in (string[])["first", "second"])
        {
            using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["play", folder]) { RedirectStandardOutput = true })!;
            string said = game.StandardOutput.ReadToEnd();
            game.WaitForExit();
            Console.WriteLine($"--- {start} start\n{said}");
            (left, found) = (found, said);
        }
        Directory.Delete(folder, true);
        bool isSame = State(left) == State(found);
        Console.WriteLine(isSame ? "The second start found what the first one left." : "The second start found something else.");
        return isSame;
    }

    static string State(string said) => said[said.LastIndexOf("power", StringComparison.Ordinal)..];

    /// <summary>Starts the game once. Only a new player gets shards and an upgrade.</summary>
    public static void Play(string folder)
    {
        using var profile = new SavedProfile(folder);
        profile.Load();
        if (profile.Player.SessionCount == 1)
        {
            var next = DataHub.Instance.Heroes.GetUpgradeInfoForLevel(Card, 2)!;
            profile.Resources.AddCurrency(ECurrencyType.Soft, next.Money);
            profile.Cards.AddCardShards(Card, next.Shards);
            profile.Cards.AddCardShards(NewCard, 3);
            Console.WriteLine($"A new player, with a power of {profile.Power.GetGroupPower()}. Upgrading {Card}: {profile.Cards.IncreaseCardLevel(profile.Cards.GetFirstCard(Card)!.Id, out var error)} {error}");
        }
        Console.WriteLine($"power {profile.Power.GetGroupPower()}, soft {profile.Player.CurrencySoft}, hard {profile.Player.CurrencyHard}");
        foreach (var card in profile.Cards.GetCardsVo())
            Console.WriteLine($"  {card.Id}: {card.CardId}, level {card.Level}, {profile.Cards.GetShardsCount(card.CardId)} shards");
        Console.WriteLine($"  decks: {string.Join(' ', profile.Cards.DeckAsDictionary(DeckType.Heroes))}; {string.Join(' ', profile.Cards.DeckAsDictionary(DeckType.Spells))}");
        Application.ReportQuit();
    }
}
