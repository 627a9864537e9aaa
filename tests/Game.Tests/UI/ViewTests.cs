using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Tests.UI;

public sealed class ViewTests : GameTest
{
    [Fact]
    public void A_view_announces_its_first_state_and_then_the_changes()
    {
        using var container = new DiContainer();
        Signals.DeclareProjectSignals(container.Signals);
        var heard = new List<string>();
        container.Signals.Subscribe<SignalShowView>(s => heard.Add($"{s.View.SceneObject.Name} comes"));
        container.Signals.Subscribe<SignalHideView>(s => heard.Add($"{s.View.SceneObject.Name} goes"));
        var view = new SceneObject("shop").AddComponent<UiView>();
        container.Inject(view);

        view.Show(true);
        view.Show(true);
        view.Hide();
        view.Hide();
        Assert.False(view.IsShow);
        view.Show(true);
        Assert.Equal(["shop comes", "shop goes", "shop comes"], heard);
    }

    [Fact]
    public void A_view_without_a_container_keeps_silent()
    {
        var view = new SceneObject("copy").AddComponent<UiView>();
        view.Hide();
        Assert.False(view.IsShow);
    }
}
