using Brakkel.Engine;
using Modules.Platform;
using static Modules.Platform.ZqAndroidButtonOnPopup;

namespace Brakkel.Tests;

/// <summary>Tests messages of the device, while the game's own interface doesn't exist yet.</summary>
public class DeviceMessageTests : GameTest
{
    readonly List<string> answers = [];

    void Ask(bool isCancelable, params ButtonIndex[] buttons)
    {
        ZqActivity.ShowPopup("Title", "Question?", isCancelable, [.. buttons.Select(b => new ZqAndroidButtonOnPopup { label = $"{b}", index = b, clickCallback = () => answers.Add($"{b}") })], false);
        Assert.Null(Scenery.FindComponent<DeviceMessage>());
        GameLoop.Advance(0.5);
    }

    static bool IsShown => Scenery.FindComponent<DeviceMessage>() is not null;

    [Theory]
    [InlineData(false, Key.Enter, "Positive", false)]
    [InlineData(false, Key.Escape, "Negative", false)]
    [InlineData(true, Key.Escape, "", false)]
    [InlineData(false, Key.Space, "", true)]
    public void Keys_answer_it_also_while_time_stands_still(bool isCancelable, Key key, string answer, bool staysOpen)
    {
        Clock.Scale = 0;
        Ask(isCancelable, ButtonIndex.Positive, ButtonIndex.Negative);
        Finger.Tap(key);
        Finger.Tap(key);
        GameLoop.Advance(0.5);
        Assert.Equal((answer, staysOpen), (string.Join(",", answers), IsShown));
    }

    [Fact]
    public void A_click_or_a_chosen_button_answers_it_and_a_change_of_the_scene_does_not()
    {
        Ask(false, ButtonIndex.Positive, ButtonIndex.Neutral);
        Scenery.Open("Next", () => { });
        Finger.Click(Scenery.FindComponents<Button>().Single(b => b.GetComponentInChildren<Label>()!.Text == "Neutral"));
        GameLoop.Advance(0.5);
        Ask(false, ButtonIndex.Positive, ButtonIndex.Negative, ButtonIndex.Neutral);
        Finger.Tap(Key.Left);
        Finger.Tap(Key.Left);
        Finger.Tap(Key.Enter);
        GameLoop.Advance(0.5);
        Assert.Equal(["Neutral", "Neutral"], answers);
        Assert.False(IsShown);
    }

    [Fact]
    public void Only_the_uppermost_of_several_hears_a_key()
    {
        Ask(false, ButtonIndex.Positive);
        ZqActivity.ShowPopup("Above", "", false, null, false);
        GameLoop.Advance(0.5);
        Finger.Tap(Key.Enter);
        Finger.Tap(Key.Escape);
        GameLoop.Advance(0.5);
        Assert.Empty(answers);
        Assert.Equal(2, Scenery.FindComponents<DeviceMessage>().Count);
    }

    [Fact]
    public void Modules_must_start_the_manager_of_messages_first()
    {
        var error = Assert.Throws<InvalidOperationException>(() => ZqSystemPopupManager.ShowPopupWithoutButtons("", ""));
        Assert.Equal("ZqSystemPopupManager: You need to Initialize() it first!", error.Message);
        ZqSystemPopupManager.Initialize();
        ZqSystemPopupManager.ShowPopupWithoutButtons("Error", null);
        GameLoop.Frame();
        Assert.True(IsShown);
    }

    [Fact]
    public void A_notice_goes_by_itself_and_before_that_for_the_next()
    {
        ZqActivity.ShowToast("one");
        GameLoop.Advance(1);
        ZqActivity.ShowToast("two");
        GameLoop.Advance(2);
        var notice = Assert.Single(Scenery.FindComponents<DeviceToast>());
        Assert.Equal("two", notice.GetComponentInChildren<Label>()!.Text);
        GameLoop.Advance(1);
        Assert.Null(Scenery.FindComponent<DeviceToast>());
    }
}
