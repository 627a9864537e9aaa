using Newtonsoft.Json;

namespace Brakkel.Meta;

/// <summary>An amount of one currency.</summary>
public class CurrencyVo(ECurrencyType type, int amount)
{
    [JsonProperty("currency_type")] public ECurrencyType Type = type;
    public int Amount = amount;

    public override string ToString() => $"Type: {Type}, Amount: {Amount}";
}
