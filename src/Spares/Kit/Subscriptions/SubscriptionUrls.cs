using Modules.Platform;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>The addresses of the legal pages, or empty texts when the build has no website.</summary>
public static class SubscriptionUrls
{
    public static string PrivacyPolicyUrl => Page("/privacy-policy/");
    public static string TermsOfUseUrl => Page("/terms-of-use/");

    static string Page(string path) => BuildSettings.WebsiteHost is { Length: > 0 } host ? host + path : "";
}
