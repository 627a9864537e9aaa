using Newtonsoft.Json;

namespace Modules.Gpgs;

static class NativeJson
{
    /// <summary>Parses a JSON text. Returns null if it is empty or can't be read.</summary>
    public static T? Read<T>(string? json) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(json) ? null : JsonConvert.DeserializeObject<T>(json);
        }
        catch (JsonException error)
        {
            CustomDebug.LogError($"Gpgs: {error.Message}");
            return null;
        }
    }

    public static DateTime ReadTime(long milliseconds) => DateTime.UnixEpoch.AddMilliseconds(milliseconds);
}
