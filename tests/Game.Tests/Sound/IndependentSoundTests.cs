using Brakkel.Engine;
using Brakkel.Sound;

namespace Brakkel.Tests.Sound;

public class IndependentSoundTests : GameTest
{
    readonly string folder = Path.Combine(Folders.Data, "content"), content = ContentFiles.Root;

    public IndependentSoundTests() => Directory.CreateDirectory(folder);

    public override void Dispose()
    {
        ContentFiles.Use(content);
        base.Dispose();
    }

    static string? Playing()
    {
        GameLoop.Frame();
        return Scenery.FindComponent<SoundSource>() is { IsPlaying: true } source ? source.Clip!.Name : null;
    }

    [Fact]
    public void A_file_is_copied_once_and_played_by_the_device()
    {
        ExpectErrors("UWR Error: Could not find file");
        byte[] wav = [.. "RIFF\0\0\0\0WAVEfmt "u8, 16, 0, 0, 0, 1, 0, 1, 0, 0x44, 0xAC, 0, 0, 0, 0, 0, 0, 2, 0, 16, 0, .. "data"u8, 0, 8, 0, 0, .. new byte[2048]];
        File.WriteAllBytes(Path.Combine(folder, "alarm.wav"), wav);
        ContentFiles.Use(folder);

        ZqIndependentSound.PlaySound("Sounds/alarm.mp3");
        Assert.Equal("alarm", Playing());
        ZqIndependentSound.StopSound();
        Assert.Null(Playing());
        File.Delete(Path.Combine(folder, "alarm.wav"));
        ZqIndependentSound.PlaySound("alarm");
        Assert.Equal("alarm", Playing());

        ZqIndependentSound.PlaySound("bell");
        Assert.Null(Playing());
        Assert.Contains(Logged, static line => line.StartsWith("UWR Error: ", StringComparison.Ordinal));
        Assert.False(File.Exists(Path.Combine(Folders.Data, "bell.wav")));
    }
}
