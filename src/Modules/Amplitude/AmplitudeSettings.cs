using Brakkel.Core;

namespace Modules.AmplitudeAnalytics;

public class AmplitudeSettings : ScriptableSingleton<AmplitudeSettings>
{
    string apiKey = "";
    /// <summary>The address of the server ("https://…"). When this is empty, the service's default server is used.</summary>
    string serverUrl = "";

    public string ApiKey => apiKey;
    public string ServerUrl => serverUrl;
}
