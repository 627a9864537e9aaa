using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests.UI;

public sealed class ListTests : FrameworkTest
{
    public class Row : UiViewCanvasGroup;
    public class Rows : UiCollection<Row>;

    [Fact]
    public void Items_that_were_put_away_are_used_again()
    {
        Container.Start();
        int clicks = 0;
        Container.Signals.Subscribe<SignalButtonClick>(() => clicks++);
        var rows = RectTransform.New("Rows", Screen.Transform).SceneObject.AddComponent<Rows>();
        ((IItemList)rows).TakeItems(rows.Transform, Template<Row>().SceneObject);
        Container.Inject(rows);
        var (first, second) = (rows.AddItem(), rows.AddItem());
        rows.DeactivateItem(first);
        rows.Clear();
        Assert.Same(first, rows.AddItem());
        Assert.Equal([first], rows.GetItems());
        first.GetComponent<Button>()!.Click();
        GameLoop.Frame();
        Assert.Equal((1, false), (clicks, second.Exists()));
    }

    [Fact]
    public void A_pool_hands_out_the_first_free_copy()
    {
        var pool = new TemplatePool<Row>(Template<Row>(), Screen.Transform, 3);
        var copies = Enumerable.Range(0, 4).Select(_ => pool.GetFirstAvailable()).ToList();
        Assert.Equal(4, copies.Distinct().Count());
        var used = pool.GetActiveTemplates();
        pool.Release(copies[1]);
        Assert.Equal([copies[0], copies[2], copies[3]], used);
        Assert.Same(copies[1], pool.GetFirstAvailable());
    }
}
