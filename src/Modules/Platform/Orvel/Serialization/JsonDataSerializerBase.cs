using Modules.Orvel.Serialization.JsonConverters;
using Newtonsoft.Json;

namespace Modules.Orvel.Serialization;

public abstract class JsonDataSerializerBase(JsonSerializerSettings? settings)
{
    protected readonly JsonSerializerSettings serializerSettings = settings ?? CreateDefaultSettings();

    /// Goes by these settings alone, not by what the program may have set for all its JSON.
    protected virtual JsonSerializer CreateDefaultSerializer() => JsonSerializer.Create(serializerSettings);

    /// These shape every stored file. What a model's constructor puts into its lists is replaced by what is read.
    public static JsonSerializerSettings CreateDefaultSettings() => new()
    {
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        Converters = { new ColorConverter() },
    };
}
