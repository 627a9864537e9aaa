using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Tests;

[InitQueueService(1, typeof(IServiceB))]
sealed class ServiceB : IServiceB, IInitializableService
{
    public ServiceB() => CustomDebug.Log("ServiceB::ctor");

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        CustomDebug.Log("ServiceB:: register");
        onCompleteCallback();
    }

    public void Test() => CustomDebug.Log("ServiceB::Test");
}
