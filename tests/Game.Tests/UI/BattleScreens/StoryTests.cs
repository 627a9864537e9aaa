using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests.UI;

public class StoryTests : RunningBattleTest
{
    static UiViewDialog View => Get<UiViewDialog>();
    static string Words => View.GetComponentInChildren<DialogBalloon>()!.BubbleText.Text;
    static string Text(string key) => Get<ILocalizationProvider>().Get(key);

    static void Enter(int level)
    {
        States.SetState(EGameState.InMenu);
        Player.SetCurrentLevel(level);
        ServicesHub.Instance.LevelService.SetLocation(null);
        States.SetState(EGameState.InGame);
        GameLoop.Frame();
    }

    [Fact]
    public void Presses_lead_on_when_all_is_written_and_the_battle_waits()
    {
        Enter(1);
        for (int i = 0; i < 5; i++)
            Finger.Click(View);
        GameLoop.Advance(5);
        Assert.Equal((Text("Dialog_MossGate_0"), 0), (Words, Clock.Scale));

        foreach (string next in (string[])["Dialog_MossGate_1", "Dialog_MossGate_2"])
        {
            Finger.Click(View);
            GameLoop.Advance(2);
            Assert.Equal((Text(next), false), (Words, Shown<UIViewCardSelectContainer>().Exists()));
        }
        Finger.Tap(Key.Escape);
        GameLoop.Advance(2);
        Assert.Equal((false, true, 1), (View.IsShow, Shown<UIViewCardSelectContainer>().Exists(), Clock.Scale));
    }

    /// <summary>Mana from the last room can fill the bar when the story has just begun.</summary>
    [Fact]
    public void A_spell_waits_for_the_end_of_the_story()
    {
        Enter(1);
        ServicesHub.Instance.EventsService.LevelEvents.ManaLimitReached();
        GameLoop.Advance(2);
        Assert.False(Shown<UIViewCardSelectContainer>().Exists());
        while (View.IsShow)
        {
            Finger.Tap(Key.Escape);
            GameLoop.Advance(2);
        }
        Assert.Equal(CardPopupType.Heroes, Get<UiViewsIngameCardSelectPresenter>().CurrentPopup);
        Shown<UIViewCardSelectContainer>()!.GetViewCardItems().GetItems()[0].cardButton.Click();
        GameLoop.Advance(3);
        Assert.Equal(CardPopupType.Spells, Get<UiViewsIngameCardSelectPresenter>().CurrentPopup);
    }

    [Fact]
    public void Phrases_are_counted_through_all_rooms_of_a_level()
    {
        Enter(9);
        GameLoop.Advance(2);
        Assert.Equal(Text("Dialog_TheHeap_0"), Words);
        var level = ServicesHub.Instance.LevelService.CurrentLevelData!;
        foreach (bool hasStory in (bool[])[false, false, true])
        {
            level.IncreaseRoomIndex();
            Assert.Equal(hasStory, Get<StoryDialogsController>().TryShowDialogAtRoomStart());
        }
        GameLoop.Advance(2);
        Assert.Equal(Text("Dialog_TheHeap_2"), Words);
    }

    [Fact]
    public void Whoever_starts_in_the_last_room_hears_what_belongs_there()
    {
        States.SetState(EGameState.InMenu);
        var chapter = DataHub.Instance.Chapter.GetLocationsData(0);
        ServicesHub.Instance.LevelService.SetLocation(CurrentLevelData.CreateLocation(chapter.Locations[9], 3, 9, chapter.Theme));
        States.SetState(EGameState.InGame);
        GameLoop.Advance(2);
        Assert.Equal(Text("Dialog_TheHeap_2"), Words);
    }

    [Fact]
    public void Who_leaves_the_battle_hears_no_more()
    {
        Enter(1);
        States.SetState(EGameState.InMenu);
        GameLoop.Advance(1);
        Assert.Equal((false, false, 1), (View.IsShow, Shown<UIViewCardSelectContainer>().Exists(), Clock.Scale));
    }
}
