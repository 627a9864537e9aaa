using Brakkel.Engine;

namespace Brakkel.Tests;

public class DrawnThingsTests : GameTest
{
    [Theory]
    [InlineData("Prefabs/Heroes/Skins/Heroes_Skins_FrostFox", "frost-fox", "", "", "")]
    [InlineData("Prefabs/Heroes/Skins/Heroes_Skins_GnomeBomber", "bomber-gnome", "", "", "")]
    [InlineData("Prefabs/Enemies/Skins/Mossback/Enemies_Skins_OgreBoss", "ogre", "", "", "")]
    [InlineData("Prefabs/Weapons/Weapon_PegMallet", "weapon-peg-mallet", "", "", "")]
    [InlineData("Prefabs/Bullets/Bullets_Axe", "bullet-axe", "", "", "Trail_Axe")]
    [InlineData("Prefabs/Zones/Zones_Fire", "zone-fire", "", "", "Zone_Fire")]
    [InlineData("Prefabs/SquadBuffs/SquadBuffs_RainBolt", "buff-rain-bolt", "", "", "Trail_Bolt")]
    [InlineData("Prefabs/Loots/Loots_Potion", "paint-pot", "", "", "")]
    [InlineData("Prefabs/Vfx/VFX_Bow_Shot", "", "", "", "Bow_Shot")]
    [InlineData("Prefabs/Blocks/Harbour/Blocks_Spikes", "spikes-harbour", "Spikes", "harbour", "")]
    [InlineData("Prefabs/Blocks/Meadow/Blocks_Exit", "gate:meadow", "Exit", "meadow", "")]
    [InlineData("Prefabs/Blocks/Night/Blocks_Exit", "gate:night", "Exit", "night", "")]
    [InlineData("Prefabs/Blocks/Night/Blocks_ExitBoss", "gate:boss", "ExitBoss", "night", "")]
    [InlineData("Prefabs/Blocks/Night/Blocks_Floor2", "", "Floor2", "night", "")]
    public void Templates_have_their_looks(string path, string figure, string block, string theme, string effect) =>
        Assert.Equal(new DrawnThing(figure, block, theme, effect), DrawnThings.Find(path));

    [Theory]
    [InlineData("Prefabs/Services/Services_Sound")]
    [InlineData("Prefabs/Heroes/Skins/Heroes_Skins_Nobody")]
    [InlineData("Blocks_Floor1")]
    [InlineData("")]
    public void Others_have_none(string path) => Assert.Null(DrawnThings.Find(path));

    [Fact]
    public void Every_figure_block_and_theme_is_sound() => Assert.Empty(ContentReport.Collect(DrawnThings.Check).Mistakes);
}
