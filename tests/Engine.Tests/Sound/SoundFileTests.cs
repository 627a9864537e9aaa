using Brakkel.Engine;

namespace Brakkel.Tests;

public class SoundFileTests
{
    /// <summary>Creates a WAV file with two channels at half the rate of clips. It begins with a chunk that has no meaning.</summary>
    static byte[] Wav(short bits, params short[] samples)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF\0\0\0\0WAVE"u8);
        writer.Write("LIST"u8);
        writer.Write(3);
        writer.Write("abc\0"u8);
        writer.Write("fmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(SoundClip.Rate / 2);
        writer.Write(0);
        writer.Write((short)4);
        writer.Write(bits);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        foreach (short sample in samples)
            writer.Write(sample);
        return file.ToArray();
    }

    [Fact]
    public void A_wav_becomes_a_clip_of_the_same_length()
    {
        var clip = SoundFiles.Read("bell", Wav(16, new short[SoundClip.Rate]));
        Assert.Equal(("bell", 1f), (clip.Name, clip.Length));
    }

    [Fact]
    public void Anything_else_is_refused()
    {
        foreach (byte[] file in (byte[][])[[], "OggS and nothing"u8.ToArray(), Wav(8, 1, 2), Wav(16, 1, 2)[..40]])
            Assert.Throws<InvalidDataException>(() => SoundFiles.Read("noise", file));
    }
}
