using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;
using Brakkel.UI;
using Modules.Injection;
using NSubstitute;

namespace Brakkel.Tests;

public class QuitTests : GameTest
{
    readonly IPopupWindowController popups = Substitute.For<IPopupWindowController>();
    readonly SignalBus signals = new();
    (string Caption, string Description, Action Agree) asked;

    public QuitTests()
    {
        var texts = Substitute.For<ILocalizationProvider>();
        texts.Get(Arg.Any<string>()).Returns(call => call.Arg<string>());
        popups.WhenForAnyArgs(p => p.ShowPopupsConfirm("", "", null, null)).Do(call => asked = (call.ArgAt<string>(0), call.ArgAt<string>(1), call.ArgAt<Action>(2)));
        signals.Declare<SignalRequestAppQuit>();
        signals.Declare<SignalDataStored>();
        new AppQuitService(texts, popups, signals).Initialize();
    }

    [Fact]
    public void The_game_ends_only_when_the_player_agrees()
    {
        signals.Fire<SignalRequestAppQuit>();
        Assert.Equal(("PopUpQuitCaption", "PopUpQuitDescription", false), (asked.Caption, asked.Description, Application.WantsToQuit));
        asked.Agree!();
        Assert.True(Application.WantsToQuit);
    }

    [Fact]
    public void Progress_that_cannot_be_stored_is_told_once_and_never_called_saved()
    {
        foreach (bool isStored in (bool[])[true, false, false])
            signals.Fire(new SignalDataStored(isStored));
        popups.Received(1).ShowError("ProgressUnsavedCaption", "ProgressUnsavedDescription", null);
        signals.Fire<SignalRequestAppQuit>();
        Assert.Equal("PopUpQuitUnsavedDescription", asked.Description);
        signals.Fire(new SignalDataStored(true));
        signals.Fire<SignalRequestAppQuit>();
        Assert.Equal("PopUpQuitDescription", asked.Description);
    }
}
