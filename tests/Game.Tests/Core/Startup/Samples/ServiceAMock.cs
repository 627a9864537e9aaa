using Brakkel.Core;
using Modules.General.Abstraction;

namespace Brakkel.Tests;

[InitQueueService(10, typeof(IServiceA))]
sealed class ServiceAMock : IServiceA, IInitializableService
{
    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback) => onCompleteCallback();

    public void Test() => CustomDebug.Log("ServiceAMock::Test");
}
