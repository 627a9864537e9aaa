using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.Composition;

/// <summary>Disposes of the scene's services when the scene is closed.</summary>
sealed class SceneServices(DiContainer container) : Component
{
    protected override void WhenStarted() => InitializationProfiling.Log("MainSceneInstaller.Start() - before 1st frame update");
    protected override void WhenDestroyed() => container.Dispose();
}
