using Newtonsoft.Json;

namespace Modules.Orvel.InteropServices.PInvoke;

/// <summary>A callback for an object that native code passes as JSON.</summary>
public sealed class JsonCallbackWrapper<T>(Action<T?>? callback, CallbackWrapperOptions options = CallbackWrapperOptions.Default) : StringCallbackWrapperBase(options)
{
    protected override void OnInvoke(string value) => callback?.Invoke(JsonConvert.DeserializeObject<T>(value));
}
