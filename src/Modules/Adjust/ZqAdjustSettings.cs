using Brakkel.Core;

namespace Modules.Adjust;

public class ZqAdjustSettings : ScriptableSingleton<ZqAdjustSettings>
{
    string appToken = "";
    bool isDesignedForFamilies;
    EventTokenStruct[] eventTokenList = [];
    string universalLinkURLSchemes = "";
    string universalLinkAssociatedDomains = "";
    Dictionary<string, string>? eventTokens;

    public static string AppToken => Instance.appToken;
    public static bool IsDesignedForFamilies => Instance.isDesignedForFamilies;
    public static string UniversalLinkURLSchemes => Instance.universalLinkURLSchemes;
    public static string UniversalLinkAssociatedDomains => Instance.universalLinkAssociatedDomains;
    /// <summary>Adjust's tokens by the names of the events. Events without a token are not sent.</summary>
    public static Dictionary<string, string> EventTokens => Instance.eventTokens ??= Instance.ReadTokens();

    Dictionary<string, string> ReadTokens()
    {
        Dictionary<string, string> tokens = [];
        foreach (var entry in eventTokenList)
            if (!tokens.TryAdd(entry.eventName, entry.eventToken))
                CustomDebug.LogError($"[AdjustManager] eventToken with name: {entry.eventName} already exists!");
        return tokens;
    }
}
