using System.Globalization;
using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Brakkel.Meta;

/// How records are written: what the save file looks like depends on it.
public sealed class JsonCustomResolver : DefaultContractResolver
{
    /// Fields, then properties, each as they are declared. Reflection alone promises no order.
    protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
        [.. base.GetSerializableMembers(objectType).OrderBy(m => m is PropertyInfo).ThenBy(m => m.MetadataToken)];

    /// Read without code made for it: that takes longer to make than the whole record to read, in the very frame that brings up the map.
    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);

    /// Enumerations are numbers, as keys too.
    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        if (contract.DictionaryKeyType is { IsEnum: true } type)
            contract.DictionaryKeyResolver = name => Convert.ToInt64(Enum.Parse(type, name), CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture);
        return contract;
    }
}
