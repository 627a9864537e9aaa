using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class PreparedEnemiesTests : HubTest
{
    [Fact]
    public void Those_made_for_a_room_come_first_and_the_destroyed_are_replaced()
    {
        var location = DataHub.Instance.Chapter.GetLocation(0, 1);
        Hub.LevelService.SetLocation(CurrentLevelData.CreateLocation(location, roomIndex: 0, levelNumber: 1, "Meadow"));
        var spawns = location.GetSpawner(0).WavesQueues.SelectMany(q => q.SpawnWaves).SelectMany(w => w.mobSpawns).ToList();
        string id = spawns[0].mobId;
        int count = spawns.Where(s => s.mobId == id).Sum(s => s.count);
        var level = new SceneObject("Level").Transform;
        var enemies = Hub.AssetServices.Enemy;

        enemies.PrewarmRoomEnemies(0, level);
        int prepared = level.ChildCount;
        Assert.Equal(spawns.Sum(s => s.count), prepared);
        Assert.All(level.Children, e => Assert.False(e.SceneObject.IsActive));

        Scenery.DestroyNow(level.Children.Last(e => e.SceneObject.Name == "Enemy_" + id));
        for (int i = 0; i < count + 1; i++)
            Assert.Equal(new Vector3(i, 0, 0), enemies.InstantiateEnemy(id, level, new(i, 0, 0))!.Transform.Position);
        Assert.Equal(prepared + 1, level.ChildCount);
    }
}
