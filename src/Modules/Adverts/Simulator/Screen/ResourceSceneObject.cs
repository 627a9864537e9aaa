using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Adverts;

/// A screen that is made when it is first needed, on a canvas of its own above the game's, and again when it is gone.
sealed class ResourceSceneObject<T>(string path) : ResourceAsset<SceneObject>(path) where T : Component
{
    T? instance;

    public T Instance => instance.Exists() ? instance : instance = Scenery.Instantiate(Value!, DeviceCanvas.New(typeof(T).Name).Transform).GetComponent<T>()!;
}
