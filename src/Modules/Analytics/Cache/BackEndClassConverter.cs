using Brakkel.Engine;
using Modules.General.Abstraction;
using Newtonsoft.Json;

namespace Modules.Analytics;

/// <summary>
/// Writes the class of an analytics service as "Namespace.Class, Assembly". Reads only such classes, even if their assembly has been renamed.
/// </summary>
sealed class BackEndClassConverter : JsonConverter<Type>
{
    public override void WriteJson(JsonWriter writer, Type? value, JsonSerializer serializer) =>
        writer.WriteValue(value is null ? null : $"{value.FullName}, {value.Assembly.GetName().Name}");

    public override Type? ReadJson(JsonReader reader, Type objectType, Type? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        reader.Value is not string name ? null
        : DataClasses.Find(name.Split(',')[0], typeof(IAnalyticsService)) ?? throw new JsonSerializationException($"There is no back-end {name}.");
}
