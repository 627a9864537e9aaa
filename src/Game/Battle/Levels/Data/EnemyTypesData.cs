using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The names and icons of the enemies in a level's description.</summary>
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
