using System.Globalization;
using Brakkel.Engine;
using Brakkel.Platform;
using R3;

namespace Brakkel.Tests;

public class SettingsTests : GameTest
{
    readonly IPrefsService prefs = new PrefsServiceImpl();

    [Fact]
    public void Numbers_read_back_the_same_in_another_language()
    {
        var before = CultureInfo.CurrentCulture;
        try
        {
            var comma = (CultureInfo)CultureInfo.InvariantCulture.Clone();
            (comma.NumberFormat.NumberDecimalSeparator, comma.NumberFormat.NegativeSign) = (",", "~");
            CultureInfo.CurrentCulture = comma;
            prefs.SetFloat("float", -0.5f);
            prefs.SetLong("long", long.MinValue);
            CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
            Assert.Equal((-0.5f, long.MinValue), (prefs.GetFloat("float"), prefs.GetLong("long")));
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void What_is_missing_has_its_default_and_what_is_no_number_throws()
    {
        Assert.Equal((2.5f, 7L, null, ""), (prefs.GetFloat("none", 2.5f), prefs.GetLong("none", 7), prefs.GetString("none", null), prefs.GetString("none")));
        prefs.SetString("word", "gold");
        Assert.Throws<FormatException>(() => prefs.GetFloat("word"));
    }

    [Fact]
    public void The_game_hears_when_the_player_turns_away_and_back()
    {
        using var state = new ApplicationState();
        state.Initialize();
        var heard = new List<bool>();
        state.OnApplicationPause.Subscribe(heard.Add);
        Application.ReportFocus(false);
        Assert.True(state.IsPaused);
        Application.ReportFocus(true);
        Assert.Equal([true, false], heard);
    }
}
