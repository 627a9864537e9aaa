using System.Buffers.Binary;
using NVorbis;

namespace Brakkel.Engine;

/// <summary>Reads recorded sounds from Ogg Vorbis files and from WAV files with 16-bit samples.</summary>
public static class SoundFiles
{
    /// <summary>Creates a clip from the contents of a file. Throws an InvalidDataException when the format isn't supported.</summary>
    public static SoundClip Read(string name, byte[] file)
    {
        var (samples, channels, rate) = file.AsSpan().StartsWith("RIFF"u8) ? ReadWav(file) : ReadOgg(file);
        if (channels is < 1 or > 2 || rate <= 0)
            throw new InvalidDataException($"{name} has {channels} channels of {rate} samples a second.");
        return new(name, [.. Enumerable.Range(0, channels).Select(channel => Take(samples, channel, channels, rate))]);
    }

    static (float[] Samples, int Channels, int Rate) ReadOgg(byte[] file)
    {
        try
        {
            using var reader = new VorbisReader(new MemoryStream(file));
            var samples = new List<float>();
            float[] part = new float[reader.Channels * 4096];
            while (reader.ReadSamples(part) is > 0 and var read)
                samples.AddRange(part.AsSpan(0, read));
            return ([.. samples], reader.Channels, reader.SampleRate);
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            throw new InvalidDataException("This is no Ogg Vorbis: " + error.Message, error);
        }
    }

    static (float[] Samples, int Channels, int Rate) ReadWav(byte[] file)
    {
        int channels = 0, rate = 0;
        for (int at = 12; at + 8 <= file.Length;)
        {
            var chunk = file.AsSpan(at + 8);
            int length = Math.Clamp(BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at + 4)), 0, chunk.Length);
            if (file.AsSpan(at).StartsWith("fmt "u8) && length >= 16)
            {
                if (BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]) != 16)
                    break;
                (channels, rate) = (BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]), BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]));
            }
            else if (file.AsSpan(at).StartsWith("data"u8) && channels > 0)
            {
                float[] samples = new float[length / 2];
                for (int i = 0; i < samples.Length; i++)
                    samples[i] = BinaryPrimitives.ReadInt16LittleEndian(chunk[(2 * i)..]) / 32768f;
                return (samples, channels, rate);
            }
            at += 8 + length + length % 2;
        }
        throw new InvalidDataException("This WAV has no samples of 16 bits.");
    }

    /// <summary>Returns one channel, converted to the sample rate that all clips use.</summary>
    static float[] Take(float[] samples, int channel, int channels, int rate)
    {
        int length = samples.Length / channels;
        float[] taken = new float[(int)((long)length * SoundClip.Rate / rate)];
        for (int i = 0; i < taken.Length; i++)
        {
            double place = (double)i * rate / SoundClip.Rate;
            int before = (int)place, after = Math.Min(before + 1, length - 1);
            taken[i] = float.Lerp(samples[before * channels + channel], samples[after * channels + channel], (float)(place - before));
        }
        return taken;
    }
}
