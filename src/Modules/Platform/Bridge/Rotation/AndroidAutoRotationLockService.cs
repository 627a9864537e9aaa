using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Platform;

/// <summary>Creates the <see cref="AndroidAutoRotationLock"/>, but only for games that support several orientations.</summary>
[InitQueueService(5)]
public sealed class AndroidAutoRotationLockService : IInitializableService
{
    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        bool[] ways = [ScreenRotation.ToPortrait, ScreenRotation.ToPortraitUpsideDown, ScreenRotation.ToLandscapeLeft, ScreenRotation.ToLandscapeRight];
        if (ways.Count(isAllowed => isAllowed) >= 2)
            new SceneObject(nameof(AndroidAutoRotationLock)).AddComponent<AndroidAutoRotationLock>();
        onCompleteCallback();
    }
}
