using System.IO.Compression;

namespace Brakkel.Engine;

/// Keeps the pixels of the first pictures that a program shows, so that the next start need not draw them.
/// They go by what their files say and by their size; what cannot be read is drawn again.
sealed class ArtCache(string folder)
{
    /// Pictures of one start, and files after which the folder is emptied.
    const int MostPictures = 64, MostFiles = 640;

    int asked;

    string? fileOf;

    /// Null where it has to be drawn; then it should be kept.
    public byte[]? Find(SpriteDrawing drawing)
    {
        fileOf = null;
        if (asked++ >= MostPictures)
            return null;
        fileOf = Path.Combine(folder, $"{Hash(drawing.Sprite.Svg):x16}-{drawing.Width}{(drawing.Sprite.IsSilhouette ? "w" : "")}.pixels");
        if (!File.Exists(fileOf))
            return null;
        try
        {
            var pixels = new byte[drawing.Width * drawing.Height * 4];
            using var file = new DeflateStream(File.OpenRead(fileOf), CompressionMode.Decompress);
            file.ReadExactly(pixels);
            return pixels;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// The picture that was asked for last.
    public void Keep(byte[] pixels)
    {
        if (fileOf is null)
            return;
        try
        {
            if (asked == 1 && Directory.GetFiles(folder, "*.pixels") is { Length: > MostFiles } old)
                Array.ForEach(old, File.Delete);
            string next = fileOf + ".new";
            using (var file = new DeflateStream(File.Create(next), CompressionLevel.Fastest))
                file.Write(pixels);
            File.Move(next, fileOf, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            asked = MostPictures; // a full or locked disk costs nothing but the time to draw
        }
    }

    static ulong Hash(string svg)
    {
        ulong hash = 14695981039346656037;
        foreach (byte b in svg.StartsWith('<') ? System.Text.Encoding.UTF8.GetBytes(svg) : File.ReadAllBytes(svg))
            hash = (hash ^ b) * 1099511628211;
        return hash;
    }
}
