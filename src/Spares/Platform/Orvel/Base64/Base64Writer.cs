namespace Modules.Orvel.Io.Base64;

/// <summary>
/// Writes bytes as Base64. After each flush the text is complete, including its padding. Later bytes overwrite that padding,
/// so the stream must support seeking.
/// </summary>
public sealed class Base64Writer(Stream output, bool autoDisposeBaseStream) : IDisposable
{
    /// <summary>Up to three bytes, which are written as four characters, and their number.</summary>
    int buffer, bufferIndex;
    bool isDisposed, isFlushed = true;

    public Stream BaseStream => output;
    public bool AutoDisposeBaseStream => autoDisposeBaseStream;

    public void Write(byte value)
    {
        isFlushed = false;
        buffer |= value << (16 - 8 * bufferIndex);
        if (++bufferIndex == 3)
            Flush();
    }

    public void Write(byte[] buffer, int offset, int count)
    {
        for (int i = 0; i < count; i++)
            Write(buffer[offset + i]);
    }

    public void Flush()
    {
        if (isFlushed)
            return;
        long start = bufferIndex < 3 ? output.Position : 0;
        for (int i = 0; i < 4; i++)
            output.WriteByte(i <= bufferIndex ? (byte)Base64CharSet.EncodeLookup[buffer >> (18 - 6 * i) & 63] : Base64CharSet.PadCharacter);
        if (bufferIndex < 3)
            output.Position = start;
        else
            (buffer, bufferIndex) = (0, 0);
        isFlushed = true;
    }

    public void Dispose()
    {
        if (isDisposed)
            return;
        Flush();
        isDisposed = true;
        if (autoDisposeBaseStream)
            output.Dispose();
    }
}
