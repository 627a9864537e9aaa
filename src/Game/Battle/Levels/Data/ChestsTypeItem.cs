using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class ChestsTypeItem
{
    string rewardChest = "";

    public string Id { get => rewardChest; set => rewardChest = value; }

    public static string[] AllChests => DataHub.Instance.Chests.Ids;
}
