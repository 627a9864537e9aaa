using Brakkel.Engine;

namespace Brakkel.Meta;

public class MeteorsCardUpgradeData : DataAsset
{
    public List<MeteorsSpellCardUpgrade> Upgrades = [];
}
