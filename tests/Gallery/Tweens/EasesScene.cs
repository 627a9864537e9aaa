using Brakkel.Engine;

namespace Brakkel.Gallery;

sealed class EasesScene : GalleryScene
{
    const float Cell = 332, Width = 250, Height = 150;

    static readonly string[] shapes = ["Sine", "Quad", "Cubic", "Quart", "Quint", "Expo", "Circ", "Back", "Bounce", "Elastic"];

    static readonly (string Way, string Meaning, string Colour, string Picture)[] ways =
    [
        ("In", "In: slow at first", "#3F9E38", "icon/leaf"),
        ("Out", "Out: slow at last", "#F2951C", "icon/coin"),
        ("InOut", "InOut: slow at both ends", "#D93E8C", "icon/heart"),
    ];

    public override string Name => "Tweens: eases";
    public override float BestMoment => 1.4f;

    public override void Open()
    {
        var page = Sheet.Open("Eases");
        for (int i = 0; i < shapes.Length; i++)
            Show(page.Frame("panel/inner", 26 + i % 3 * (Cell + 16), 180 + i / 3 * 424, Cell, 396), shapes[i]);
        var legend = page.Group("Legend", 26 + Cell + 16, 180 + 3 * 424, 2 * Cell + 16, 396);
        for (int i = 0; i < ways.Length; i++)
        {
            legend.Image(ways[i].Picture, 30, 64 + i * 90, 76, 76);
            legend.Text(ways[i].Meaning, 126, 68 + i * 90, 540, 64, "button-s", TextAlign.Left);
        }
    }

    static void Show(Page cell, string shape)
    {
        cell.Text(shape, 0, 12, Cell, 50, "heading");
        foreach (var (way, _, colour, picture) in ways)
        {
            var ease = Enum.Parse<Ease>(way + shape);
            for (float share = 0; share <= 1; share += 1 / 48f)
                cell.Box("Dot", 38 + share * Width, Rise(ease.At(share)) - 3, 7, 7).SceneObject.AddComponent<Image>().Color = Color.Parse(colour);
            var marker = cell.Image(picture, 0, 0, 52, 52).Rect;
            Tweens.Float(0, 1, 2, at => marker.AnchoredPosition = new(41 + at * Width, -Rise(ease.At(at)))).Eased(Ease.Linear).Looped(backAndForth: true).TiedTo(marker);
        }
    }

    static float Rise(float value) => 302 - value * Height;
}
