using Brakkel.Engine;
using Brakkel.UI;
using R3;

namespace Brakkel.Tests;

public class BattleInstrumentsTests : HubTest
{
    readonly UiViewsIngameMain screen;

    public BattleInstrumentsTests()
    {
        var canvas = RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>();
        screen = Scenery.Instantiate(Screens.Find("battle")!, canvas.Transform).GetComponent<UiViewsIngameMain>()!;
        GameLoop.Frame();
    }

    T Part<T>() where T : Component => screen.GetComponentInChildren<T>(includeInactive: true)!;
    SceneObject Named(string name) => screen.GetComponentsInChildren<Transform>(includeInactive: true).First(t => t.SceneObject.Name == name).SceneObject;

    static void Wait(float seconds)
    {
        for (int i = 0; i < seconds * 50; i++)
            GameLoop.Frame(0.02);
    }

    [Fact]
    public void The_mana_bar_fills_in_a_while_and_shines_when_it_is_full()
    {
        var fill = Part<ManaBar>().GetComponentsInChildren<Image>(includeInactive: true).First(i => i.Kind == ImageKind.Filled);
        foreach (float mana in (float[])[3, 10])
        {
            Hub.EventsService.CharacterUltimateEvents.ChangeUltimateProgress(new(mana, 10, 1));
            Wait(0.1f);
            Assert.InRange(fill.FillAmount, 0.01f, mana / 10 - 0.01f);
            Assert.True(Named("fillVfx").IsActive);
            Wait(0.5f);
            Assert.Equal((mana / 10, false, mana == 10), (fill.FillAmount, Named("fillVfx").IsActive, Named("manaFilledVfx").IsActive));
        }
        Part<ManaBar>().ResetProgress();
        Assert.Equal((0, false), (fill.FillAmount, Named("manaFilledVfx").IsActive));
    }

    /// <summary>The size grows from 0.8 for 2 kills to 1.3 for 25.</summary>
    [Theory]
    [InlineData(2, 0.8f)]
    [InlineData(40, 1.3f)]
    public void A_combo_leaps_up_and_is_gone_when_its_time_is_over(int kills, float size)
    {
        var combo = Part<UiComboPresenter>().Transform;
        Hub.EventsService.ComboEvents.UpdateCombo(kills, 1, 3);
        Assert.Equal(size - 0.25f, combo.LocalScale.X, 3);
        Wait(0.1f);
        Assert.InRange(combo.LocalScale.X, size - 0.02f, size);
        Wait(1);
        Assert.Equal((0f, size - 0.4f), (combo.SceneObject.GetComponentInChildren<CanvasGroup>()!.Alpha, MathF.Round(combo.LocalScale.X, 3)));
    }

    [Theory, InlineData(0, false), InlineData(2, true)]
    public void A_combo_tells_what_it_adds_if_that_is_anything(int damage, bool isTold)
    {
        Hub.EventsService.ComboEvents.UpdateCombo(3, 1, damage);
        Assert.Equal(isTold, Part<UiComboPresenter>().GetComponentsInChildren<Label>().Exists(static l => l.Text.Contains('+')));
    }

    [Fact]
    public void Rooms_behind_the_squad_are_done_and_those_ahead_locked()
    {
        var rooms = screen.LocationProgressBarContainer;
        for (int i = 0; i < 4; i++)
            rooms.CollectionLocationProgressBarItems.AddItem().SetRoomIndex(i);
        rooms.UpdateRoomChanged(2);
        Assert.Equal("completed completed active locked", Looks());
        rooms.UpdateRoomFinishState(2);
        Assert.Equal("completed completed completed locked", Looks());

        string Looks() => string.Join(' ', rooms.CollectionLocationProgressBarItems.GetItems().Select(room => Assert.Single(room.Transform.Children, part => part.SceneObject.IsActive).SceneObject.Name));
    }

    [Fact]
    public void The_window_flashes_for_the_leading_hero_alone()
    {
        var heroes = BattleStage.AddSquads("Archer", "Warrior");
        var edges = Part<ScreenBlinker>().GetComponent<Image>()!;
        BattleStage.Hit(heroes[^1], 5);
        BattleStage.Hit(heroes[0], 0);
        Wait(0.1f);
        Assert.Equal(0, edges.Alpha);
        BattleStage.Hit(heroes[0], 5);
        Wait(0.12f);
        Assert.InRange(edges.Alpha, 0.9f, 1);
        Wait(0.2f);
        Assert.Equal(0, edges.Alpha);
    }
}
