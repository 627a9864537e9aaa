using System.Globalization;
using Brakkel.Engine;
using Modules.General.Abstraction;
using Newtonsoft.Json;

namespace Modules.Adverts;

public static class MaxUtils
{
    static string appVersion = "";

    public static void Initialize() => appVersion = Application.Version;

    /// <summary>Returns the revenue of one shown advert as JSON, in the format that the analytics expect.</summary>
    public static string GetRevenueInfo(AdModule adModule, MaxAdInfo ad) => JsonConvert.SerializeObject(new Dictionary<string, string>
    {
        ["ad_format"] = adModule.ToString(),
        ["country_code"] = ZqMaxManager.Sdk.CountryCode,
        ["id"] = ad.CreativeIdentifier,
        ["max_ad_unit_id"] = ad.AdUnitIdentifier,
        ["network_name"] = ad.NetworkName,
        ["revenue"] = ad.Revenue.ToString(CultureInfo.InvariantCulture),
        ["third_party_ad_placement_id"] = ad.Placement,
        ["app_version"] = appVersion,
        ["user_segment"] = ZqMaxManager.Sdk.UserSegmentName,
    });
}
