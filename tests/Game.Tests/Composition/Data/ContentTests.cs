using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests.Composition;

public class ContentTests : GameTest
{
    /// All 46 assets of the hub, every table, and the ids between them. Screens wait for their views.
    [Fact]
    public void AllDataIsInOrder()
    {
        GameContent.Register();
        var (mistakes, _) = ContentReport.Collect(ContentCheck.Checks);
        string[] inData = [.. mistakes.Where(m => !m.StartsWith("Screens/", StringComparison.Ordinal))];
        Assert.Empty(inData);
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
