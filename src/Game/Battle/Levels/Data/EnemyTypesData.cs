using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// How enemies are shown where a level tells who waits in it.
public class EnemyTypesData : DataAsset
{
    Dictionary<string, LocationEnemyType> enemyTypes = [];

    public Dictionary<string, LocationEnemyType> EnemyTypes => enemyTypes;

    public List<string> AllIds => [.. enemyTypes.Keys];

    public class LocationEnemyType
    {
        public string name = "";
        public Sprite? icon;
    }
}
