using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Tests.Battle.Levels;

public sealed class PlacesTests : GameTest
{
    public PlacesTests()
    {
        LevelStage.Open();
        var floor = new SceneObject("Floor");
        var box = floor.AddComponent<BoxCollider>();
        (box.Center, box.Size) = (new(5, -0.5f, 5), new(10, 1, 10));
        floor.AddComponent<WalkingGround>().Rebuild();
    }

    /// <summary>Goes ahead from the middle of a floor of ten by ten units. No character's middle comes nearer than 0.3 to its edge.</summary>
    [Theory]
    [InlineData(1, 1, 5)] // too short for a step
    [InlineData(3, 1, 7)] // the last step is left out
    [InlineData(3.5f, 1, 8)]
    [InlineData(20, 1, 9.7f)] // up to the edge
    public void AWayAheadEndsWithTheGround(float distance, float step, float expected) =>
        Assert.Equal(expected, NavMeshHelper.GetPredictionTarget(new(5, 0, 5), distance, Vector3.UnitX * 3, step).X, 2);

    [Fact]
    public void PlacesKeepTheirDistanceAsLongAsThereIsRoom()
    {
        var map = new BlockyLevelData();
        map.FillRect("Floor", new(10, 10), floor: -1);

        var two = TileMapPositionHelper.GetPlanePointsOnDistance(map, 2, 2);
        Assert.InRange(Vector3.Distance(two[0], two[1]), 4, 7.1f); // six by six cells lie far enough from the edge
        Assert.Equal(8, TileMapPositionHelper.GetPlanePointsOnDistance(map, 8, 4).Count);

        Assert.Equal(9, TileMapPositionHelper.GetPlanePointsInRadiusWithDistance(map, 9, default, 1, 1).Count);
        Assert.Equal(Vector3.Zero, TileMapPositionHelper.GetPointInRadius(map, new(0, 5, 0), 4)); // height counts
        Assert.Empty(TileMapPositionHelper.GetPlanePointsOnDistance(new BlockyLevelData(), 3, 1));
    }
}
