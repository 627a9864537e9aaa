using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class MobsList
{
    public string[] mobsIds = [];

    public static IEnumerable<string> AllEnemyIds => DataHub.Instance.Enemies.Ids;
}
