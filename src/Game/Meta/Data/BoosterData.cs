using Brakkel.Engine;

namespace Brakkel.Meta;

public class BoosterData : DataAsset
{
    int boosterActiveLevel;
    List<BoosterInfo> boosterInfos = [];

    public int BoosterActiveLevel => boosterActiveLevel;
    public List<BoosterInfo> BoosterInfos => boosterInfos;

    public BoosterInfo GetBoosterById(string boosterId) => boosterInfos.First(b => b.Id == boosterId);
}
