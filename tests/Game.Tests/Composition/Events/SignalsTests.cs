using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Tests.Composition.Events;

public sealed class SignalsTests : GameTest
{
    readonly SignalBus project = new(), scene;
    readonly List<string> heard = [];

    public SignalsTests()
    {
        scene = new(project);
        Signals.DeclareProjectSignals(project);
        Signals.DeclareSceneSignals(scene);
    }

    [Fact]
    public void Requests_wait_for_the_next_frame_and_news_are_told_at_once()
    {
        project.Subscribe<SignalRequestAppQuit>(() => heard.Add("quit"));
        project.Subscribe<SignalShowPage>(s => heard.Add($"{s.MainMenuPageType}"));
        scene.Subscribe<SignalSaveGame>(() =>
        {
            scene.Fire(new SignalCurrencyStream(ECurrencyType.Hard, 5));
            heard.Add("saved");
        });
        scene.Subscribe<SignalCurrencyStream>(s => heard.Add($"{s.CountCurrency} {s.CurrencyType}"));

        scene.Fire<SignalRequestAppQuit>();
        scene.Fire(new SignalShowPage(MainMenuPageType.Shop));
        scene.Fire<SignalSaveGame>();
        Assert.Equal(["5 Hard", "saved"], heard);
        project.Tick();
        Assert.Equal(["5 Hard", "saved", "quit", "Shop"], heard);
    }

    [Fact]
    public void Signals_of_a_scene_stay_in_it()
    {
        project.Fire<SignalServiceInitialized>();
        Assert.Throws<InvalidOperationException>(() => project.Fire<SignalSaveGame>());
    }
}
