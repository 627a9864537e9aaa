namespace Brakkel.Gallery;

sealed class HeroesScene : GalleryScene
{
    public override string Name => "Figures: heroes";

    public override void Open()
    {
        RoomSketch.Lawn(20, 26);
        string[][] rows =
        [
            ["archer", "warrior", "spearman"], ["hammer", "ice-wizard", "bomber-gnome"], ["robber", "shaman", "viking"],
            ["faun", "bomber", "crossbow"], ["witch", "fatman", "frost-fox"], ["treant", "wizard"],
        ];
        for (int i = 0; i < rows.Length; i++)
            LineUp.Row(rows[i], 7.4f, 5.6f - i * 2.5f);
        Look(new(0, 0.6f, 0), 14.2f, 42);
    }
}
