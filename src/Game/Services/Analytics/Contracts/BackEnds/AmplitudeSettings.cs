using Brakkel.Core;

namespace Modules.AmplitudeAnalytics;

public class AmplitudeSettings : ScriptableSingleton<AmplitudeSettings>
{
    string apiKey = "";

    public string ApiKey => apiKey;
}
