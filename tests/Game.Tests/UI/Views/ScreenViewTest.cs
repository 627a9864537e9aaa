using Brakkel.Engine;

namespace Brakkel.Tests.UI.Views;

/// <summary>The base class of tests that fill a view as its presenter does.</summary>
public abstract class ScreenViewTest : HubTest
{
    protected static TView Show<TView>(string screen) where TView : Component
    {
        var canvas = RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>();
        var view = Scenery.Instantiate(Screens.Find(screen)!, canvas.Transform).GetComponent<TView>()!;
        GameLoop.Frame();
        return view;
    }
}
