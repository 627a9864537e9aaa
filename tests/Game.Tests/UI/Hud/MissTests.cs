using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Tests.UI;
using Brakkel.UI;
using NSubstitute;

namespace Brakkel.Tests;

public class MissTests : FrameworkTest
{
    readonly EventsService events = new();
    readonly ICharacterManager dodger = Substitute.For<ICharacterManager>();

    public MissTests()
    {
        new SceneObject("Camera") { Tag = "MainCamera" }.AddComponent<Camera>();
        dodger.Root.Returns(new SceneObject("Dodger"));
        dodger.Root.Transform.Position = new(0, 0, 10);
        Container.Instance<IEventsService>(events);
        Container.BindViewPresenter<UiFxView, UiFxViewPresenter>(Screens.Find("misses")!.GetComponent<UiFxView>()!, Screen);
        Container.Start();
    }

    static List<UiFxItemView> Shown => [.. Scenery.FindComponents<UiFxItemView>().Where(item => item.SceneObject.IsActiveInScene)];

    [Fact]
    public void Each_dodged_shot_shows_a_miss_over_its_dodger_and_the_pool_grows_when_it_must()
    {
        for (int i = 0; i < 11; i++)
            events.BulletsEvents.DodgeBullet(dodger);
        Assert.Equal(11, Shown.Count);
        var (width, height) = Application.ScreenSize;
        Assert.All(Shown, item => Assert.Equal(("Miss", new Vector3(width, height, 0) / 2), (item.TextAmount.Text, item.Transform.Position)));
        GameLoop.Advance(1.2);
        Assert.Empty(Shown);
    }

    [Fact]
    public void Behind_the_camera_and_after_the_battle_nothing_is_shown()
    {
        dodger.Root.Transform.Position = new(0, 0, -10);
        events.BulletsEvents.DodgeBullet(dodger);
        dodger.Root.Transform.Position = new(0, 0, 10);
        Container.Dispose();
        events.BulletsEvents.DodgeBullet(dodger);
        Assert.Empty(Shown);
    }
}
