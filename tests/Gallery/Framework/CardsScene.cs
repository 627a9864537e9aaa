using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>Cards that the player can't have yet, in another kind of grey in each row. A card bounces when it is pressed.</summary>
sealed class CardsScene : GalleryScene
{
    public override string Name => "Framework: cards out of reach";
    public override float BestMoment => 0.5f;

    static readonly ColoredGrayscaleArgs[] looks =
    [
        ColoredGrayscaleArgs.GetClearGrayscale,
        ColoredGrayscaleArgs.GetDefaultGrayscale,
        new(Color.Parse("#B9A8E8"), 1, 1, 1),
        new(Color.White, 1, 0.5f, 0),
    ];

    public override void Open()
    {
        var page = Page.Open("Cards");
        page.Image("scene/table", 0, 0, 1080, 1920).Rect.Fill();
        string[] rarities = ["common", "rare", "legendary"], heroes = ["archer", "frost-fox", "witch"];
        for (int row = 0; row < looks.Length; row++)
            for (int column = 0; column < heroes.Length; column++)
            {
                var card = page.Group("Card", 70 + column * 330, 60 + row * 456, 288, 416);
                foreach (var image in (Image[])[card.Image($"card/{rarities[column]}", 0, 0, 288, 416), card.Image($"portrait/{heroes[column]}", 17, -15, 254, 318), card.Image($"card/{rarities[column]}-plate", 0, 0, 288, 416)])
                {
                    var gray = image.SceneObject.AddComponent<ColoredGrayscaleComponent>();
                    gray.GrayscaleArgs = looks[row];
                    gray.Grayscaled = true;
                }
                card.Text(heroes[column].Replace('-', ' '), 26, 318, 236, 58, "label");
                card.On.SceneObject.AddComponent<Button>().AddEffectOnButton();
            }
    }
}
