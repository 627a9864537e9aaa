namespace Modules.AppsFlyer;

public class AppsFlyerSettings(string applicationIdentifier, string developerKey, bool? isDebugEnabled = null)
{
    public string ApplicationIdentifier => applicationIdentifier;
    public string DeveloperKey => developerKey;
    public bool IsDebugEnabled { get; } = isDebugEnabled ?? CustomDebug.Enable;
}
