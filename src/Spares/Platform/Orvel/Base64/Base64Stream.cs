namespace Modules.Orvel.Io.Base64;

/// <summary>Either writes bytes as Base64 to another stream, or reads Base64 from it as bytes. The other stream stays open.</summary>
public sealed class Base64Stream : Stream
{
    readonly Stream baseStream;
    readonly Base64StreamMode mode;
    readonly Base64Reader? reader;
    readonly Base64Writer? writer;

    public Base64Stream(Stream baseStream, Base64StreamMode mode)
    {
        (this.baseStream, this.mode) = (baseStream, mode);
        if (mode == Base64StreamMode.Encode)
            writer = new(baseStream, autoDisposeBaseStream: false);
        else if (mode == Base64StreamMode.Decode)
            reader = new(baseStream, autoDisposeBaseStream: false);
        else
            throw new NotImplementedException($"Base64 stream mode '{mode}'");
    }

    Base64Reader Reader => reader ?? throw Unsupported();
    Base64Writer Writer => writer ?? throw Unsupported();

    public override bool CanRead => mode == Base64StreamMode.Decode && baseStream.CanRead;
    public override bool CanWrite => mode == Base64StreamMode.Encode && baseStream.CanWrite;
    public override bool CanSeek => false;
    public override long Length => throw Unsupported();
    public override long Position { get => throw Unsupported(); set => throw Unsupported(); }
    public override long Seek(long offset, SeekOrigin origin) => throw Unsupported();
    public override void SetLength(long value) => throw Unsupported();

    public override int ReadByte() => Reader.ReadByte();
    public override int Read(byte[] buffer, int offset, int count) => Reader.Read(buffer, offset, count);
    public override void WriteByte(byte value) => Writer.Write(value);
    public override void Write(byte[] buffer, int offset, int count) => Writer.Write(buffer, offset, count);

    public override void Flush()
    {
        writer?.Flush();
        baseStream.Flush();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            reader?.Dispose();
            writer?.Dispose();
        }
        base.Dispose(disposing);
    }

    static NotSupportedException Unsupported() => new(nameof(Base64Stream));
}
