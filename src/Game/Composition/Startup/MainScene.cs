using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Composition;

/// The one scene of the game: menu and battles take place in it.
public static class MainScene
{
    public const string Name = "Main";

    /// What lies on top of what.
    enum Order { Ui, UiFx, Hints, Splash, Popups }

    /// Nothing else is there yet, no container either.
    public static void ShowLoading()
    {
        // Its words follow when there is a language.
        ScreenTexts.Source = static _ => "";
        Scenery.Instantiate(ViewTemplates.Of<UiViewLoadingStart>(), AddCanvas("CanvasSplash", Order.Splash).Transform);
    }

    public static void Fill(DiContainer project)
    {
        var poolRoot = new SceneObject("Pool").Transform;
        AddWorld();
        var screens = AddCanvas("CanvasUi", Order.Ui);
        AddCanvas("CanvasUiFx", Order.UiFx);
        AddCanvas("CanvasHints", Order.Hints);
        Steering.Add(screens.Transform);
        Scenery.Instantiate(Screens.Find(nameof(IndicatorsController))!, screens.Transform);

        var scene = new DiContainer(project);
        scene.Install(new MainSceneInstaller(poolRoot));
        scene.Install(new MainSceneUiInstaller());
        new SceneObject("Services").Add(new SceneServices(scene));
        InitializationProfiling.Log("AfterSceneLoad");
        scene.Start();
    }

    static void AddWorld()
    {
        var world = new SceneObject("World");
        var camera = new SceneObject("Camera", world.Transform) { Tag = "MainCamera" }.AddComponent<Camera>();
        var view = DataHub.Instance.CameraData.DefaultPreset;
        camera.FieldOfView = view.fov;
        camera.Transform.LocalEulerAngles = new(view.angle, 0, 0);
        camera.Transform.Position = -camera.Transform.Forward * view.distance;
        world.Add(new GameSceneRefs
        {
            gameRoot = new SceneObject("Game", world.Transform).Transform,
            gameCamera = camera,
            MainLight = new SceneObject("Sun", world.Transform).Add(new SceneLight(isRim: false)),
            AdditionalLight = new SceneObject("Rim", world.Transform).Add(new SceneLight(isRim: true)),
        });
    }

    /// Popups may come at any time, before the first scene too.
    public static Canvas AddPopupCanvas()
    {
        var canvas = AddCanvas("CanvasPopupUi", Order.Popups);
        Scenery.KeepAcrossScenes(canvas.SceneObject);
        return canvas;
    }

    static Canvas AddCanvas(string tag, Order order)
    {
        var canvas = RectTransform.New(tag).SceneObject;
        canvas.Tag = tag;
        var made = canvas.Add(new Canvas { SortingOrder = (int)order });
        canvas.AddComponent<CanvasMatcher>();
        return made;
    }
}
