using System.Globalization;
using Brakkel.Engine;
using Modules.Platform;
using Newtonsoft.Json;

namespace Brakkel.Tests;

public class CustomPlayerPrefsTests : GameTest
{
    [Fact]
    public void A_second_start_in_another_language_finds_the_values_of_the_first()
    {
        var utc = new DateTime(2031, 5, 6, 7, 8, 9, DateTimeKind.Utc);
        var language = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = WithComma();
            CustomPlayerPrefs.SetDouble("double", 0.1);
            CustomPlayerPrefs.SetDateTime("date", utc);
            CustomPlayerPrefs.SetObjectValue("list", new List<int> { 1, 2 });
            CustomPlayerPrefs.SetBool("bool", true, saveImmediately: true);
            ResetGame();
            CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

            Assert.Equal(0.1, CustomPlayerPrefs.GetDouble("double"));
            Assert.Equal((utc, DateTimeKind.Utc), (CustomPlayerPrefs.GetDateTime("date"), CustomPlayerPrefs.GetDateTime("date").Kind));
            Assert.Equal([1, 2], CustomPlayerPrefs.GetObjectValue<List<int>>("list")!);
            Assert.True(CustomPlayerPrefs.GetBool("bool"));
        }
        finally
        {
            CultureInfo.CurrentCulture = language;
        }
    }

    [Fact]
    public void Odd_values_give_defaults()
    {
        CustomPlayerPrefs.SetInt("bool", 2);
        CustomPlayerPrefs.SetString("double", "many");
        CustomPlayerPrefs.SetString("date", "");
        CustomPlayerPrefs.SetObjectValue<string>("object", null);
        Assert.False(CustomPlayerPrefs.GetBool("bool", true));
        Assert.Equal(3, CustomPlayerPrefs.GetDouble("double", 3));
        Assert.Equal(DateTime.MinValue, CustomPlayerPrefs.GetDateTime("date"));
        Assert.Equal("none", CustomPlayerPrefs.GetObjectValue("object", "none"));
    }

    [Fact]
    public void Objects_are_read_even_if_the_programs_own_settings_refuse()
    {
        CustomPlayerPrefs.SetString("object", """{"Amount": 3, "Unknown": 1}""");
        var before = JsonConvert.DefaultSettings;
        JsonConvert.DefaultSettings = static () => new() { MissingMemberHandling = MissingMemberHandling.Error };
        try
        {
            Assert.Equal(3, CustomPlayerPrefs.GetObjectValue<Purse>("object")!.Amount);
        }
        finally
        {
            JsonConvert.DefaultSettings = before;
        }
    }

    [Fact]
    public void Only_removing_reaches_the_disk_at_once()
    {
        StorageUtility.Instance.Save("text", "lost");
        ResetGame();
        Assert.False(CustomPlayerPrefs.HasKey("text"));

        StorageUtility.Instance.Save("text", "kept");
        StorageUtility.Instance.Remove("other");
        ResetGame();
        Assert.Equal("kept", StorageUtility.Instance.Load("text"));
    }

    static CultureInfo WithComma()
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (culture.NumberFormat.NumberDecimalSeparator, culture.NumberFormat.NumberGroupSeparator) = (",", ".");
        return culture;
    }

    sealed class Purse
    {
        public int Amount = 0;
    }
}
