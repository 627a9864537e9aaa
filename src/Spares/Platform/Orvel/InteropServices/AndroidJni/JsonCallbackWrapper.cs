using Newtonsoft.Json;

namespace Modules.Orvel.InteropServices.AndroidJni;

/// <summary>A callback for an object that the device passes as JSON.</summary>
public sealed class JsonCallbackWrapper<T>(Action<T?>? callback) : StringCallbackWrapperBase("org.orvel.foundation.callbacks.EngineJsonCallback")
{
    public override void onComplete(string value) => callback?.Invoke(JsonConvert.DeserializeObject<T>(value));
}
