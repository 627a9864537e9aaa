using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Tests;

/// How to use the queue: put on an object, it starts three services and then uses them.
sealed class TestInitializationQueue : Component
{
    public SceneObject serviceCTemplate = null!;

    protected override void WhenCreated() => InitializationQueue.Instance
        .AddService<ServiceA>()
        .AddService<ServiceB>()
        .AddService<ServiceC>(serviceCTemplate)
        .SetOnComplete(UseThem)
        .SetOnError((_, _) => CustomDebug.LogError("Initialization queue failed!"))
        .Apply();

    static void UseThem()
    {
        Core.Services.GetService<IServiceA>()?.Test();
        Core.Services.GetService<IServiceB>()?.Test();
        CustomDebug.Log("ServiceC lives on " + Core.Services.GetService<IServiceC>()?.ObjectName);
    }
}
