using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using NSubstitute;

namespace Brakkel.Tests;

public class QuitTests : GameTest
{
    [Fact]
    public void The_game_ends_only_when_the_player_agrees()
    {
        var texts = Substitute.For<ILocalizationProvider>();
        texts.Get(Arg.Any<string>()).Returns(call => call.Arg<string>());
        (string Caption, string Description, Action Agree) asked = default;
        var popups = Substitute.For<IPopupWindowController>();
        popups.WhenForAnyArgs(p => p.ShowPopupsConfirm("", "", null, null)).Do(call => asked = (call.ArgAt<string>(0), call.ArgAt<string>(1), call.ArgAt<Action>(2)));
        var signals = new SignalBus();
        signals.Declare<SignalRequestAppQuit>();
        new AppQuitService(texts, popups, signals).Initialize();
        signals.Fire<SignalRequestAppQuit>();
        Assert.Equal(("PopUpQuitCaption", "PopUpQuitDescription", false), (asked.Caption, asked.Description, Application.WantsToQuit));
        asked.Agree!();
        Assert.True(Application.WantsToQuit);
    }
}
