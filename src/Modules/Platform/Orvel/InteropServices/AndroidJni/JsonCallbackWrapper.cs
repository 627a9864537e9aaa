using Newtonsoft.Json;

namespace Modules.Orvel.InteropServices.AndroidJni;

/// For a record that comes as JSON.
public sealed class JsonCallbackWrapper<T>(Action<T?>? callback) : StringCallbackWrapperBase("org.orvel.foundation.callbacks.EngineJsonCallback")
{
    public override void onComplete(string value) => callback?.Invoke(JsonConvert.DeserializeObject<T>(value));
}
