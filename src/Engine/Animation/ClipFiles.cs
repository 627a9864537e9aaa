namespace Brakkel.Engine;

/// Reads clips. A faulty one is reported, and then counts as missing.
static class ClipFiles
{
    /// Null if there is no file, or none that makes sense.
    public static TClip? Read<TFile, TClip>(string path, Func<TFile, TClip> make) where TClip : class
    {
        if (ContentFiles.Find(path, ".json") is null)
            return null;
        try
        {
            return make(ContentFiles.Read<TFile>(path));
        }
        catch (Exception error) when (error is ContentException or InvalidDataException or FormatException or ArgumentException or InvalidOperationException or IndexOutOfRangeException)
        {
            ContentReport.Mistake(path + ".json", error);
            return null;
        }
    }

    public static float Length(float seconds) => seconds > 0 ? seconds : throw new InvalidDataException($"length: {seconds} seconds are no clip.");

    /// Keys in the order of their times; anything else would never be reached.
    public static ClipKey[] InOrder(ClipKey[] keys, string track)
    {
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].At < keys[i - 1].At)
                throw new InvalidDataException($"{track}: the key at {keys[i].At} comes after a later one.");
        return keys;
    }
}
