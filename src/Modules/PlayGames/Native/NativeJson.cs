using Newtonsoft.Json;

namespace Modules.Gpgs;

static class NativeJson
{
    /// Null for an empty text, and for one that cannot be read.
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
