using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using Modules.Injection;
using NSubstitute;
using R3;

namespace Brakkel.Tests;

public class BackButtonTests : GameTest
{
    readonly List<string> heard = [];
    readonly List<(UiView View, IUiPresenterCommon? Presenter)> views = [];

    public interface IScreen : IUiPresenterCommon, IBackButtonHandler;

    void AddScreen(string name, bool isShown, bool takesIt)
    {
        var screen = Substitute.For<IScreen>();
        screen.IsShow().Returns(isShown);
        screen.OnBackButtonPressed().Returns(_ => Hear(name, takesIt));
        views.Add((new SceneObject(name).AddComponent<UiView>(), screen));
    }

    UiView AddPopup(string name, bool takesIt)
    {
        var popup = new SceneObject(name).AddComponent<UiView>();
        BackButtonHandler.AttachTo(popup, () => Hear("replaced", true));
        BackButtonHandler.AttachTo(popup, () => Hear(name, takesIt));
        views.Add((popup, null));
        return popup;
    }

    bool Hear(string name, bool takesIt)
    {
        heard.Add(name);
        return takesIt;
    }

    [Fact]
    public void It_goes_to_the_topmost_first_and_at_last_to_the_state()
    {
        var registry = Substitute.For<IUIViewRegistryService>();
        registry.Visit(default!, default).ReturnsForAnyArgs(call => views.Exists(v => call.Arg<Func<UiView, IUiPresenterCommon?, bool>>()(v.View, v.Presenter)));
        var signals = new SignalBus();
        signals.Declare<SignalHandleBackButtonFallback>();
        signals.Subscribe<SignalHandleBackButtonFallback>(() => heard.Add("state"));
        new BackButtonDispatcher(registry, signals).Initialize();

        AddScreen("hidden", isShown: false, takesIt: true);
        var popup = AddPopup("popup", takesIt: true);
        AddScreen("page", isShown: true, takesIt: false);
        Finger.Tap(Key.Escape);
        Assert.Equal(["popup"], heard);

        heard.Clear();
        Scenery.Destroy(popup);
        Finger.Tap(Key.Escape);
        Assert.Equal(["page", "state"], heard);
    }

    [Fact]
    public void A_held_finger_is_told_in_every_frame_and_what_lies_under_it_is_known()
    {
        var battle = new BattleHub();
        var touched = new List<Vector2>();
        battle.Events.InputEvents.OnAnyTouch.Subscribe(touched.Add);
        using var manager = new TouchManager(battle.Events);
        manager.Initialize();
        var canvas = RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>();
        var below = RectTransform.New("Below", canvas.Transform).SceneObject.AddComponent<Image>();
        var above = RectTransform.New("Above", canvas.Transform).SceneObject.AddComponent<Image>();
        var place = Finger.CentreOf(above);

        Finger.Press(place);
        for (int i = 0; i < 29; i++)
            Finger.MoveTo(place);
        Assert.Equal(Enumerable.Repeat(place, 30), touched);
        Assert.Equal([above.SceneObject, below.SceneObject], manager.GetAllTouchedObjects(place));
        Assert.True(manager.IsSceneObjectTouched(place, below.SceneObject));
        Assert.False(manager.IsSceneObjectTouched(place + new Vector2(200), below.SceneObject));
    }
}
