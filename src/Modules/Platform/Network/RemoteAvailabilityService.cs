using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.Platform;

/// <summary>Allows the game to be disabled remotely. The start-up then ends with a message that can't be closed.</summary>
[InitQueueService(3)]
public sealed class RemoteAvailabilityService : IInitializableService
{
    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        if (container.GetService<IAbTestService>()?.GetTestData<RemoteAvailabilityAbTestData>().IsApplicationEnabled ?? true)
        {
            CustomDebug.Log("Application is allowed to run");
            onCompleteCallback();
            return;
        }
        Services.SystemPopupService?.ShowPopupWithoutButtons("Error", "Sorry, this game is unavailable in your country");
        CustomDebug.LogError("Application is not allowed to run");
        onErrorCallback(this, InitializationStatus.Failed);
    }
}
