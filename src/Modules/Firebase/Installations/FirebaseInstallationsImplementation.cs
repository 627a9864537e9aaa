using Brakkel.Engine;

namespace Modules.Firebase;

public sealed class FirebaseInstallationsImplementation : IFirebaseInstallations
{
    public async void FetchInstanceId(Action<string>? callback)
    {
        string id = "";
        try
        {
            var request = FirebaseManager.Sdk.GetInstallationId();
            while (!request.IsCompleted)
                await Task.Delay(ZqFirebaseSettings.Instance.FirebaseIdFetchRetryDelay);
            id = await request;
            CustomDebug.Log($"Firebase Id fetched: {id}");
        }
        catch (Exception)
        {
            Log.Error("Failed Firebase Id fetch");
        }
        callback?.Invoke(id);
    }
}
