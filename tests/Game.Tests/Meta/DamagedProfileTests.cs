using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.Tests.Meta;

public sealed class DamagedProfileTests : ProfileTest
{
    /// What may befall a file, and what is left of its text.
    static readonly Dictionary<string, Func<string, string?>> damages = new()
    {
        ["cut"] = static text => text[..(text.Length / 2)],
        ["empty"] = static _ => "",
        ["altered"] = static text => text[..100] + (text[100] == 'A' ? 'B' : 'A') + text[101..],
        ["zeros"] = static text => new('\0', text.Length),
        ["without a player"] = static _ => DataCompressor.ZipStr2Str("{}"),
        ["nothing inside"] = static _ => DataCompressor.ZipStr2Str("null"),
        ["missing"] = static _ => null,
    };

    public static TheoryData<string> Damages => [.. damages.Keys];

    void Damage(string path, string damage)
    {
        if (damages[damage](File.ReadAllText(path)) is { } left)
            File.WriteAllText(path, left);
        else
            File.Delete(path);
    }

    string[] Kept => Directory.GetFiles(Path.GetDirectoryName(SaveFile)!, "*.damaged");

    void SaveTwice()
    {
        Profile.Load();
        foreach (int amount in (int[])[1, 2])
        {
            Profile.Player.SetCurrencySoft(amount);
            Profile.Bus.Fire<SignalForceSaveGame>();
        }
    }

    [Theory]
    [MemberData(nameof(Damages))]
    public void The_save_before_a_damaged_one_counts(string damage)
    {
        SaveTwice();
        Damage(SaveFile, damage);
        string? left = File.Exists(SaveFile) ? File.ReadAllText(SaveFile) : null;

        Restart();
        Assert.True(Profile.Load());
        Assert.Equal(1, Profile.Player.CurrencySoft.Value);
        Profile.Bus.Fire<SignalForceSaveGame>();
        Profile.Bus.Fire<SignalForceSaveGame>();
        if (left is null)
            Assert.Empty(Kept);
        else
        {
            string kept = Assert.Single(Kept);
            Assert.Equal(left, File.ReadAllText(kept));
            Assert.Contains(Logged, l => l.Contains($"is kept as {kept}", StringComparison.Ordinal));
        }
    }

    [Fact]
    public void Without_a_sound_file_a_new_profile_starts_and_the_old_ones_are_kept()
    {
        SaveTwice();
        Damage(SaveFile, "cut");
        Damage(SaveFile + ".backup", "without a player");

        Restart();
        bool? isDefault = null;
        Profile.Bus.Subscribe<SignalDataLoaded>(signal => isDefault = signal.loadedData.IsDefaultData);
        Assert.False(Profile.Load());
        Assert.True(isDefault);
        Assert.Equal(100, Profile.Player.CurrencySoft.Value);
        Assert.Equal(2, Kept.Length);
    }
}
