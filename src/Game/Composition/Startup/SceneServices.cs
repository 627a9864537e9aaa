using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.Composition;

/// Ends the services of the scene together with it.
sealed class SceneServices(DiContainer container) : Component
{
    protected override void WhenStarted() => InitializationProfiling.Log("MainSceneInstaller.Start() - before 1st frame update");
    protected override void WhenDestroyed() => container.Dispose();
}
