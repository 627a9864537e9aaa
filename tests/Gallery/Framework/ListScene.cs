using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>A window with a list, which opens again and again. The rows rise into their places.</summary>
sealed class ListScene : GalleryScene
{
    public override string Name => "Framework: a list fills";
    public override float BestMoment => 0.25f;

    sealed class Row : UiView
    {
        public Label Words = null!;
        public Image Icon = null!;
    }

    sealed class Rows : UiCollection<Row>;
    sealed class Window : UiViewCanvasGroup;

    public override void Open()
    {
        var page = Page.Open("List");
        page.Image("scene/table", 0, 0, 1080, 1920).Rect.Fill();
        var whole = page.Group("Window", 0, 0, 1080, 1920);
        whole.On.SceneObject.IsActive = false;
        var body = whole.Group("Body", 60, 200, 960, 1560);
        body.Image("panel/window", 0, 0, 960, 1560);
        body.Image("panel/ribbon", 140, -52, 680, 120);
        body.Text("Quests", 250, -47, 460, 90, "title");

        var rows = body.Group("Rows", 52, 100, 856, 1400).On.SceneObject.AddComponent<Rows>();
        rows.SceneObject.AddComponent<ColumnLayout>().Space = 14;
        ((IItemList)rows).TakeItems(rows.Transform, Recipe.FromRect("Row", FillRow).AsTemplate());
        var window = whole.On.SceneObject.AddComponent<Window>();
        (window.Body, window.CanvasGroup) = ((RectTransform)body.On, whole.On.SceneObject.AddComponent<CanvasGroup>());
        Show(window, rows);
    }

    static void FillRow(SceneObject made)
    {
        ((RectTransform)made.Transform).SizeDelta = new(856, 158);
        var row = made.AddComponent<Row>();
        var page = new Page(made.Transform);
        page.Image("panel/row", 0, 0, 856, 158);
        row.Icon = page.Image("icon/swords", 22, 22, 100, 100);
        row.Words = page.Text("", 146, 14, 420, 110, "heading", TextAlign.Left);
        page.Button("green", "Claim", 640, 18, 196, 116);
    }

    static void Show(Window window, Rows rows)
    {
        (string Icon, string Words)[] quests =
            [("swords", "Win battles"), ("chest-rare", "Open chests"), ("star", "Earn stars"), ("upgrade", "Raise cards"), ("coin", "Spend coins"), ("friends", "Duel a friend"), ("farm", "Harvest"), ("gem", "Find gems")];
        window.Show(true);
        window.FadeIn();
        rows.Clear();
        foreach (var (icon, words) in quests)
        {
            var row = rows.AddItem();
            (row.Icon.Sprite, row.Words.Text) = (Assets.Load<Sprite>("Art/icon/" + icon), words);
        }
        Tweens.After(2, () => window.FadeOut(0.16f, () =>
        {
            window.Hide();
            Tweens.After(0.4f, () => Show(window, rows));
        }));
    }
}
