using Brakkel.Engine;

namespace Modules.Platform;

/// A canvas above the game's own, for what comes from the device. It stays when the scene changes.
public static class DeviceCanvas
{
    public static Canvas New(string name)
    {
        var canvas = RectTransform.New(name).SceneObject.AddComponent<Canvas>();
        canvas.SortingLayer = int.MaxValue;
        Scenery.KeepAcrossScenes(canvas.SceneObject);
        return canvas;
    }
}
