namespace Brakkel.Engine;

/// <summary>Reads clip files. A faulty file is reported and then treated as missing.</summary>
static class ClipFiles
{
    /// <summary>Reads a clip. Returns null when the file is missing or faulty.</summary>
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

    /// <summary>Returns the keys, or throws when they aren't ordered by time, because a key out of order would never be reached.</summary>
    public static ClipKey[] InOrder(ClipKey[] keys, string track)
    {
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].At < keys[i - 1].At)
                throw new InvalidDataException($"{track}: the key at {keys[i].At} comes after a later one.");
        return keys;
    }
}
