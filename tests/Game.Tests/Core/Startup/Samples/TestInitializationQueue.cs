using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Tests;

/// <summary>An example of how to use the queue. Added to an object, this component starts three services and then uses them.</summary>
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
