using Brakkel.Core;

namespace Modules.Facebook;

public class ZqFacebookSettings : ScriptableSingleton<ZqFacebookSettings>
{
    const string FB_PREFIX_URL_SCHEME = "fb";

    string appID = "", displayName = "", clientToken = "";
    bool isAdvertiserIdCollectionEnabled;
    bool linkFrameworks = true;

    public static string AppID => Instance.appID;
    public static string DisplayName => Instance.displayName;
    public static string ClientToken => Instance.clientToken;
    public static bool IsAdvertiserIdCollectionEnabled => Instance.isAdvertiserIdCollectionEnabled;
    public static bool LinkFrameworks => Instance.linkFrameworks;
    public static string URLScheme => FB_PREFIX_URL_SCHEME + AppID;
}
