using Brakkel.Engine;
using Brakkel.Tools.DevMenu;
using Modules.DevMenu;
using R3;

namespace Brakkel.Tests;

public class DevContentTests : GameTest
{
    readonly DevContent menu;
    readonly List<object> told = [];

    public DevContentTests()
    {
        menu = DevContent.Instance;
        DevContent.IsAllowed = true;
    }

    void Open()
    {
        menu.SetActive(true);
        GameLoop.Frame();
        GameLoop.Frame();
    }

    T Seen<T>() where T : Component => menu.SceneObject.GetComponentInChildren<T>()!;

    [Fact]
    public void A_key_opens_and_closes_it()
    {
        DevContent.OnActiveStateChanged += isOpen => told.Add(isOpen);
        GameLoop.Frame();
        Finger.Tap(Key.F1);
        menu.SetActive(true);
        Finger.Tap(Key.F1);
        Assert.Equal([true, false], told);
    }

    [Fact]
    public void Escape_closes_it_before_the_game_behind_it_hears_of_the_key()
    {
        using var game = Streams.EveryFrame.Subscribe(_ =>
        {
            if (Input.IsPressed(Key.Escape))
                told.Add(menu.IsOpen);
        });
        Open();
        Finger.Tap(Key.Escape);
        Assert.Equal((false, 0), (menu.IsOpen, told.Count));
        Finger.Tap(Key.Escape);
        Assert.Equal([false], told);
    }

    [Fact]
    public void It_waits_for_an_advert_to_end()
    {
        var advert = RectTransform.New("Advert").SceneObject.AddComponent<Canvas>().SceneObject.AddComponent<ModalLayer>();
        GameLoop.Frame();
        Finger.Tap(Key.F1);
        Assert.False(menu.IsOpen);
        advert.IsOn = false;
        GameLoop.Frame();
        Assert.True(menu.IsOpen);
    }

    [Fact]
    public void Players_do_not_find_it()
    {
        DevContent.IsAllowed = false;
        GameLoop.Frame();
        Finger.Tap(Key.F1);
        Assert.False(menu.IsOpen);
    }

    [Fact]
    public void What_the_tester_changes_is_told_once()
    {
        var tumbler = menu.AddWidget(new TumblerModel { Value = true, onChange = isOn => told.Add(isOn) })!;
        var slider = menu.AddWidget(new SliderModel { Min = 10, Max = 20, Value = 15, onChange = value => told.Add(value) })!;
        menu.AddWidget(new ButtonModel { onClick = () => told.Add("click") });
        Open();
        Assert.Empty(told);

        Finger.Click(Seen<TumblerView>());
        var bar = Seen<Slider>();
        Finger.Click(bar);
        Finger.Drag(Finger.CentreOf(bar), Finger.CentreOf(bar) + new System.Numerics.Vector2(900, 0), frames: 1);
        Finger.Click(Seen<ButtonView>());
        (tumbler.Value, slider.Value) = (false, 20);
        Assert.Equal([false, 20f, "click"], told);
    }

    [Fact]
    public void The_owner_s_changes_are_told_while_the_menu_shows_them()
    {
        var model = new DropdownModel { Options = ["a", "b"], onChange = (index, text) => told.Add(index + text) };
        model.Value = 1;
        menu.AddWidget(model);
        foreach (int value in (int[])[0, 0, 5, 1])
            model.Value = value;
        menu.RemoveWidgets(model.id);
        GameLoop.Frame();
        model.Value = 0;
        Assert.Equal(["0a", "1b"], told);
    }

    [Fact]
    public void A_widget_for_a_missing_tab_lands_in_the_first()
    {
        int first = menu.Tabs.AddTab(TabIcon.Cart), second = menu.Tabs.AddTab("gear");
        menu.AddWidget(new SeparatorModel { Label = "here" }, 7);
        Open();
        Assert.Equal((0, 1, 0), (first, second, menu.Tabs.SelectedTab));
        Assert.NotNull(menu.Tabs.GetTabContainer(0).SceneObject.GetComponentInChildren<SeparatorView>());
        Finger.Click(menu.SceneObject.GetComponentsInChildren<Tab>()[1]);
        Assert.Equal(1, menu.Tabs.SelectedTab);
        Assert.Null(menu.SceneObject.GetComponentInChildren<SeparatorView>());
    }

    [Fact]
    public void A_message_asks_whether_it_shall_come_again()
    {
        Open();
        menu.Popup.Show("Again?", never => told.Add(never));
        GameLoop.Frame();
        Finger.Click(Seen<TumblerView>());
        menu.Popup.Hide();
        menu.Popup.Show("Again?", never => told.Add(never));
        menu.Popup.Hide();
        Assert.Equal([true, false], told);
    }

    [Fact]
    public void Its_lower_edge_can_be_drawn_up_until_that_is_switched_off()
    {
        Open();
        var handle = Finger.CentreOf(Seen<AnchorResizeHandle>());
        Finger.Drag(handle, handle with { Y = Application.ScreenSize.Height / 2f }, frames: 1);
        Assert.Equal(0.5f, menu.menuObject.Rect.AnchorMin.Y, 2);
        UaService.TurnOffDragHandler();
        Assert.Equal(0, menu.menuObject.Rect.AnchorMin.Y);
        Assert.Null(menu.SceneObject.GetComponentInChildren<AnchorResizeHandle>());
    }
}
