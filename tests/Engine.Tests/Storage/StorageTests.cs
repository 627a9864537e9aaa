using Brakkel.Engine;

namespace Brakkel.Tests;

public class StorageTests : GameTest
{
    readonly string folder = Directory.CreateTempSubdirectory("brakkel").FullName;
    string FileName => Path.Combine(folder, "preferences.json");

    public StorageTests() => Folders.Use(folder);

    public override void Dispose()
    {
        Folders.Use(null);
        Directory.Delete(folder, true);
        base.Dispose();
    }

    static void Restart()
    {
        StaticState.Reset();
        Log.Output = _ => { };
    }

    [Fact]
    public void Preferences_last_with_their_kinds()
    {
        Preferences.SetInt("one", 1);
        Preferences.SetFloat("half", 1f / 3);
        Preferences.SetText("text", "float:2");
        Preferences.Save();
        Restart();
        Assert.Equal((1, 1f / 3, "float:2"), (Preferences.GetInt("one"), Preferences.GetFloat("half"), Preferences.GetText("text")));
        Assert.Equal((5f, "no"), (Preferences.GetFloat("one", 5), Preferences.GetText("one", "no")));
        Preferences.Delete("one");
        Restart();
        Assert.True(Preferences.Has("one"), "what is not saved is not kept");
    }

    [Fact]
    public void What_cannot_be_written_now_is_written_the_next_time()
    {
        Directory.CreateDirectory(FileName + ".new");
        Preferences.SetInt("one", 1);
        Preferences.Save();
        Assert.Single(Logged);
        Directory.Delete(FileName + ".new");
        Preferences.Save();
        Restart();
        Assert.Equal(1, Preferences.GetInt("one"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"one\": 2, ")]
    [InlineData("[1]")]
    [InlineData("{ \"one\": 2.5 }")]
    [InlineData("{ \"one\": \"x\" }")]
    public void A_damaged_file_is_kept_aside_and_the_former_one_counts(string damage)
    {
        Preferences.SetInt("one", 1);
        Preferences.Save();
        Preferences.SetInt("one", 2);
        Preferences.Save();
        File.WriteAllText(FileName, damage);
        Restart();
        Assert.Equal(1, Preferences.GetInt("one"));
        Assert.Equal(damage, File.ReadAllText(Assert.Single(Directory.GetFiles(folder, "*.damaged"))));
    }
}
