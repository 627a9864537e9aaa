using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Tests;

[InitQueueService(10, typeof(IServiceA))]
sealed class ServiceA : IServiceA, IInitializableService
{
    public ServiceA() => CustomDebug.Log("ServiceA::ctor");

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        CustomDebug.Log("ServiceA:: register");
        onCompleteCallback();
    }

    public void Test() => CustomDebug.Log("ServiceA::Test");
}
