using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests.Composition;

public class ContentTests : GameTest
{
    /// With all 46 assets of the hub, and every table.
    [Fact]
    public void AllContentIsInOrder()
    {
        GameContent.Register();
        var said = new List<string>();
        Assert.True(ContentCheck.Run(said.Add), string.Join('\n', said));
    }

    [Fact]
    public void TablesWinOverTheAssetsTheyFill()
    {
        GameContent.Register();
        string row = TableFiles.Read("EnemiesBalance")!.Split('\n').First(l => l.StartsWith("Grunt,", StringComparison.Ordinal));
        var grunt = DataHub.Instance.Enemies.GetEnemyInfo("Grunt")!;
        Assert.Equal(row.Split(',')[1], grunt.BaseStats.hp.ToString());
        Assert.Same(grunt, Assets.Load<DataAsset>(DataHub.Instance.Enemies.GetInfoPath("Grunt")));
    }
}
