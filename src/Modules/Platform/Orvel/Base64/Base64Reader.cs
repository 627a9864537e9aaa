namespace Modules.Orvel.Io.Base64;

/// Reads the bytes of a Base64 text, which must be padded and have no line breaks.
public sealed class Base64Reader(Stream input, bool autoDisposeBaseStream) : IDisposable
{
    /// The bits not yet given out, and how many they are.
    int buffer, bufferLength;
    bool isDisposed;

    public Stream BaseStream => input;
    public bool AutoDisposeBaseStream => autoDisposeBaseStream;

    /// -1 at the end.
    public int ReadByte()
    {
        if (bufferLength < 8 && !ReadGroup())
            return -1;
        bufferLength -= 8;
        return buffer >> bufferLength & 255;
    }

    /// How many bytes there were.
    public int Read(byte[] buffer, int offset, int count)
    {
        int read = 0;
        for (; read < count && ReadByte() is >= 0 and var value; read++)
            buffer[offset + read] = (byte)value;
        return read;
    }

    bool ReadGroup()
    {
        // What padding has left over.
        (buffer, bufferLength) = (0, 0);
        for (int i = 0; i < 4; i++)
        {
            int letter = input.ReadByte();
            if (letter < 0)
                return i == 0 ? false : throw new EndOfStreamException("Unexpected end of stream.");
            if (letter == Base64CharSet.PadCharacter)
                continue;
            int bits = Base64CharSet.DecodeLookup[letter];
            if (bits >= Base64CharSet.MaxSize)
                throw new FormatException("Non-valid character in base64");
            (buffer, bufferLength) = (buffer << 6 | bits, bufferLength + 6);
        }
        return bufferLength >= 8 ? true : throw new FormatException("A group of base64 holds no byte");
    }

    public void Dispose()
    {
        if (isDisposed)
            return;
        isDisposed = true;
        if (autoDisposeBaseStream)
            input.Dispose();
    }
}
