using Brakkel.Core;
using Brakkel.Engine;
using NSubstitute;

namespace Brakkel.Tests.Kit;

/// <summary>The base class of tests that open the kit's screens as the game would.</summary>
public abstract class KitTest : GameTest
{
    readonly Canvas canvas;

    protected KitTest()
    {
        canvas = RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>();
    }

    protected T Open<T>(string screen) where T : Component => Scenery.Instantiate(Screens.Find(screen)!, canvas.Transform).GetComponent<T>()!;

    /// <summary>Finds the object of a screen by the field that it fills.</summary>
    protected static SceneObject Line(Component view, string field) =>
        view.GetComponentsInChildren<Transform>(includeInactive: true).First(t => t.SceneObject.Name == field).SceneObject;

    protected static void Press(Component view, string field) => Line(view, field).GetComponentInChildren<Button>()!.Click();
    protected static string Text(Component view, string field) => Line(view, field).GetComponent<Label>()!.Text;

    protected static T Serve<T>() where T : class => Serve(Substitute.For<T>());

    protected static T Serve<T>(T service) where T : class
    {
        Services.CreateServiceSingleton<T, T>(service);
        return service;
    }

    protected static void Run(double seconds)
    {
        for (double end = Clock.RealTime + seconds; Clock.RealTime < end - 1e-6;)
            GameLoop.Step(1.0 / 60);
    }
}
