using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests.UI;

public sealed class RegistryTests : FrameworkTest
{
    readonly IUIViewRegistryService registry;

    public RegistryTests()
    {
        Container.Start();
        registry = Container.Resolve<IUIViewRegistryService>();
    }

    UiView Show(string name, Transform parent)
    {
        var view = RectTransform.New(name, parent).SceneObject.AddComponent<UiView>();
        Container.Inject(view);
        view.Show(true);
        return view;
    }

    [Fact]
    public void Views_are_visited_as_they_lie_on_each_other()
    {
        SortingLayers.Name("Above", 5);
        var first = Show("first", Screen.Transform);
        Show("inner", first.Transform);
        Show("raised", Canvas("Raised", 3, first.Transform).Transform);
        Show("second", Screen.Transform);
        var hints = Canvas("Hints", -1);
        hints.SortingLayer = SortingLayers.ValueOf("Above");
        Show("hint", hints.Transform);

        var order = new List<string>();
        Assert.False(registry.Visit((view, _) =>
        {
            order.Add(view.SceneObject.Name);
            return false;
        }, mostVisibleToLeastVisibleOrder: true));
        Assert.Equal(["hint", "raised", "second", "inner", "first"], order);
    }

    [Fact]
    public void A_visitor_may_hide_what_it_is_shown()
    {
        Show("below", Screen.Transform);
        Show("above", Screen.Transform);
        int visited = 0;
        registry.Visit((view, _) =>
        {
            view.Hide();
            return ++visited == 3;
        }, true);
        Assert.Equal(2, visited);
        Assert.False(registry.Visit((_, _) => true, true));
    }
}
