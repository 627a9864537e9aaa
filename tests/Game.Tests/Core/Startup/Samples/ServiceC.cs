using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Brakkel.Tests;

/// <summary>A service that is a component of a template's object.</summary>
[InitQueueService(-1, typeof(IServiceC))]
sealed class ServiceC : Component, IServiceC, IInitializableService
{
    public string ObjectName => SceneObject.Name;

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        CustomDebug.Log("ServiceC::registered");
        onCompleteCallback();
    }
}
