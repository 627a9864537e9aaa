using Brakkel.Core;

namespace Modules.AmplitudeAnalytics;

public class AmplitudeSettings : ScriptableSingleton<AmplitudeSettings>
{
    string apiKey = "";
    /// "https://…"; the service's own where there is none.
    string serverUrl = "";

    public string ApiKey => apiKey;
    public string ServerUrl => serverUrl;
}
