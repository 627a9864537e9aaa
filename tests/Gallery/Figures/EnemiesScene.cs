namespace Brakkel.Gallery;

sealed class EnemiesScene : GalleryScene
{
    public override string Name => "Figures: enemies";

    public override void Open()
    {
        RoomSketch.Lawn(26, 40);
        string[][] rows =
        [
            ["boiler", "ogre"], ["glowhoard", "snuffer"], ["bull", "brute", "wisp"], ["bulwark", "caller", "huffstool"],
            ["grunt", "slinger", "tnt-barrel"], ["rattler", "skeleton-archer", "rattler:elite"],
        ];
        float[] places = [7.6f, 3.2f, 0, -2.6f, -4.9f, -7.1f];
        for (int i = 0; i < rows.Length; i++)
            LineUp.Row(rows[i], 9, places[i]);
        Look(new(0, 0.8f, 0.6f), 16.4f, 42);
    }
}
