using System.Globalization;
using System.Text.Json;

namespace Brakkel.Engine;

/// Small values that last: whole numbers, fractions and texts by name, written down when asked and when the program ends.
/// A name holds one value; asking for another kind gives the default.
public static class Preferences
{
    static readonly Lock gate = new();
    static Dictionary<string, object>? values;
    static bool isChanged;

    static string FilePath => Path.Combine(Folders.Data, "preferences.json");

    public static int GetInt(string key, int otherwise = 0) => Get(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Get(key, otherwise);
    public static string GetText(string key, string otherwise = "") => Get(key, otherwise);

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetText(string key, string? value) => Set(key, value ?? "");

    public static bool Has(string key)
    {
        lock (gate)
            return Loaded().ContainsKey(key);
    }

    public static void Delete(string key)
    {
        lock (gate)
            isChanged |= Loaded().Remove(key);
    }

    public static void DeleteAll()
    {
        lock (gate)
        {
            isChanged |= Loaded().Count > 0;
            Loaded().Clear();
        }
    }

    public static void Save()
    {
        lock (gate)
        {
            if (!isChanged)
                return;
            using var memory = new MemoryStream();
            using (var writer = new Utf8JsonWriter(memory, new() { Indented = true }))
            {
                writer.WriteStartObject();
                foreach (var (key, value) in Loaded())
                {
                    writer.WritePropertyName(key);
                    // The kind is written with it, so that a 1 reads back as the fraction or text that it was.
                    if (value is int number)
                        writer.WriteNumberValue(number);
                    else if (value is float fraction)
                        writer.WriteStringValue("float:" + fraction.ToString("R", CultureInfo.InvariantCulture));
                    else
                        writer.WriteStringValue("text:" + value);
                }
                writer.WriteEndObject();
            }
            try
            {
                SafeFile.Write(FilePath, memory.ToArray());
                isChanged = false;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // A full disk must not end the game. The next time may go better.
                Log.Exception(error);
            }
        }
    }

    static T Get<T>(string key, T otherwise)
    {
        lock (gate)
            return Loaded().TryGetValue(key, out var value) && value is T own ? own : otherwise;
    }

    static void Set(string key, object value)
    {
        lock (gate)
        {
            Loaded()[key] = value;
            isChanged = true;
        }
    }

    static Dictionary<string, object> Loaded()
    {
        if (values is not null)
            return values;
        StaticState.Register(Forget);
        Application.Quitting += Save;
        return values = Read(FilePath) ?? Read(SafeFile.Backup(FilePath)) ?? [];
    }

    static Dictionary<string, object>? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            using var json = JsonDocument.Parse(File.ReadAllBytes(path));
            var read = new Dictionary<string, object>();
            foreach (var entry in json.RootElement.EnumerateObject())
                read[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt32() : Value(entry.Value.GetString()!);
            return read;
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidOperationException)
        {
            Log.Error($"The preferences cannot be read ({error.Message}) and are kept as {SafeFile.SetAside(path)}.");
            return null;
        }

        static object Value(string text) => text.StartsWith("float:", StringComparison.Ordinal)
            ? float.Parse(text.AsSpan(6), CultureInfo.InvariantCulture)
            : text.StartsWith("text:", StringComparison.Ordinal) ? text[5..] : throw new FormatException($"'{text}' has no kind");
    }

    static void Forget()
    {
        lock (gate)
            (values, isChanged) = (null, false);
    }
}
