using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.Tests;

public class DiContainerTests : GameTest
{
    static readonly List<string> heard = [];

    interface IPaint;
    class Red : IPaint, IDisposable { public void Dispose() => heard.Add("red ends"); }
    class Blue : IPaint;
    class Painter(IPaint paint, string name, List<IPaint> all) : IInitializable
    {
        public readonly IPaint Paint = paint;
        public readonly string Name = name;
        public readonly int Count = all.Count;
        [Inject] public readonly Model Model = null!;
        public void Initialize() => heard.Add($"{Name} begins");
    }
    class Model
    {
        [Inject] public readonly Painter Painter = null!;
        public IPaint? Seen;
        [Inject] void Prepare(IPaint paint) => Seen = paint;
    }
    class Ring(Ring other) { public Ring Other => other; }
    class Brush : Component
    {
        [Inject] IPaint paint = null!;
        public IPaint? Seen;
        protected override void WhenCreated() => Seen = paint;
    }

    public DiContainerTests() => heard.Clear();

    [Fact]
    public void A_container_makes_its_own_and_asks_its_parent_for_the_rest()
    {
        var project = new DiContainer();
        project.Single<Red>();
        project.Start();
        var scene = new DiContainer(project);
        scene.Single<Painter>("Ada").Order(5);
        scene.Single<Painter>("Bo").Order(-5);
        scene.Single<Model>().OnDemand();
        scene.Single<Blue>().OnDemand();
        scene.Start();
        Assert.Equal(["Bo begins", "Ada begins"], heard);
        var painter = scene.Resolve<Painter>();
        Assert.IsType<Blue>(painter.Paint);
        Assert.Equal(2, painter.Count);
        Assert.Same(painter, painter.Model.Painter);
        Assert.Same(painter.Paint, painter.Model.Seen);
        Assert.IsType<Red>(project.Resolve<IPaint>());
        scene.Dispose();
        Assert.DoesNotContain("red ends", heard);
        project.Dispose();
        Assert.Contains("red ends", heard);
    }

    [Fact]
    public void What_is_missing_or_needs_itself_is_named()
    {
        var container = new DiContainer();
        container.Single<Painter>("Ada").OnDemand();
        container.Single<Ring>().OnDemand();
        Assert.Contains("Painter, for its paint, needs a IPaint", Assert.Throws<InvalidOperationException>(container.Resolve<Painter>).Message);
        Assert.Contains("Ring needs itself", Assert.Throws<InvalidOperationException>(container.Resolve<Ring>).Message);
    }

    [Fact]
    public void Copies_of_templates_are_injected_before_they_wake()
    {
        var container = new DiContainer();
        container.Single<Red>();
        var template = Recipe.From("brush", made => made.AddComponent<Brush>()).AsTemplate();
        Assert.IsType<Red>(container.Instantiate(template).GetComponent<Brush>()!.Seen);
    }

    record struct Now(int Value);
    record struct Later;

    [Fact]
    public void Signals_come_at_once_or_with_the_next_frame()
    {
        var project = new SignalBus();
        project.Declare<Now>();
        project.Declare<Later>(waits: true);
        var scene = new SignalBus(project);
        Action<Now> now = s => heard.Add($"now {s.Value}");
        scene.Subscribe(now);
        scene.Subscribe<Later>(() => heard.Add("later"));
        project.Fire(new Now(1));
        scene.Fire<Later>();
        project.Unsubscribe(now);
        scene.Fire(new Now(2));
        Assert.Equal(["now 1"], heard);
        project.Tick();
        Assert.Equal(["now 1", "later"], heard);
        Assert.Throws<InvalidOperationException>(() => scene.Fire("undeclared"));
    }
}
