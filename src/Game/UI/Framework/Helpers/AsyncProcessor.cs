using Brakkel.Engine;

namespace Brakkel.UI;

/// Does things later, and makes and destroys scene objects, for those who are no components themselves.
/// One for the whole run; what still waits ends with it.
public sealed class AsyncProcessor : Component
{
    /// After so many seconds of game time.
    public void Delay(float time, Action? success) => this.StartRoutine(After(Wait.Seconds(time), success));

    /// When this frame has been drawn.
    public void WaitForEndOfFrame(Action? success) => this.StartRoutine(After(Wait.EndOfFrame, success));

    static IEnumerable<Wait?> After(Wait wait, Action? success)
    {
        yield return wait;
        success?.Invoke();
    }

    public SceneObject InstantiateSceneObject(SceneObject go) => Scenery.Instantiate(go);
    public void DestroySceneObject(SceneObject go) => Scenery.Destroy(go);
    public void DestroySceneObject(SceneObject go, float time) => Scenery.Destroy(go, time);
    public void DestroySceneObjectImmediate(SceneObject go) => Scenery.DestroyNow(go);

    protected override void WhenQuitting() => Log.Info("[AsyncProcessor] OnApplicationQuit");
}
