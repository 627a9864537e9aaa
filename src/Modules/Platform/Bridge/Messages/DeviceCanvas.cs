using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Creates canvases for messages of the device. They lie above those of the game and are kept when the scene changes.</summary>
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
