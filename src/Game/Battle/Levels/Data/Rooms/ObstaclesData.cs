using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class ObstaclesData : DataAsset
{
    Dictionary<AttackingObstaclesTypes, ObstacleInfo> obstacleInfos = [];

    public ObstacleInfo GetInfoByType(AttackingObstaclesTypes type) => obstacleInfos[type];
}
