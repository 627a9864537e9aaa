using System.Diagnostics;
using Brakkel.Engine;
using SkiaSharp;

namespace Brakkel.Tests;

/// The built game as a process of its own: a window that fails takes its process with it.
public sealed class WindowTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("brakkel").FullName;

    [Fact]
    public void The_window_opens_and_shows_something()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only here a virtual screen is at hand.");
        using var screen = new VirtualScreen();
        string file = Path.Combine(folder, "shot.png");
        var (code, said) = Start(screen.Name, "--shot", file, "--at", "1", "--size", "540x960");
        Assert.True(code == 0, said);

        using var picture = SKBitmap.Decode(file);
        Assert.Equal((540, 960), (picture.Width, picture.Height));
        int colors = picture.Pixels.Distinct().Count();
        Assert.True(colors > 500, $"The picture has only {colors} colours.");
    }

    [Fact]
    public void Without_a_screen_it_says_so_in_a_sentence()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there always is a screen.");
        var (code, said) = Start("");
        Assert.Equal(1, code);
        Assert.StartsWith("There is no screen", said);
        Assert.Single(said.Trim().Split('\n'));
    }

    [Fact]
    public void A_mistyped_option_starts_nothing()
    {
        var (code, said) = Start("", "--shoot", "a.png");
        Assert.Equal(1, code);
        Assert.Contains("--shoot", said);
    }

    (int Code, string Said) Start(string display, params string[] arguments)
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Brakkel"), ["--data-dir", folder, .. arguments]) { RedirectStandardError = true };
        start.Environment["DISPLAY"] = display;
        using var game = Process.Start(start)!;
        string said = game.StandardError.ReadToEnd();
        game.WaitForExit();
        return (game.ExitCode, said);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
