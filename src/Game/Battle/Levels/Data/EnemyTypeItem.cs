using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class EnemyTypeItem
{
    [Names(Named.EnemyType)] public string enemyType = "";

    public static List<string> AllTypeIds => DataHub.Instance.EnemyTypes.AllIds;
}
