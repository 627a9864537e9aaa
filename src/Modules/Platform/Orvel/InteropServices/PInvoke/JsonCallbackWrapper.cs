using Newtonsoft.Json;

namespace Modules.Orvel.InteropServices.PInvoke;

/// For a record that comes as JSON.
public sealed class JsonCallbackWrapper<T>(Action<T?>? callback, CallbackWrapperOptions options = CallbackWrapperOptions.Default) : StringCallbackWrapperBase(options)
{
    protected override void OnInvoke(string value) => callback?.Invoke(JsonConvert.DeserializeObject<T>(value));
}
