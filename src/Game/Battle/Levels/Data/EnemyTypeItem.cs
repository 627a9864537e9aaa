using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class EnemyTypeItem
{
    public string enemyType = "";

    public static List<string> AllTypeIds => DataHub.Instance.EnemyTypes.AllIds;
}
