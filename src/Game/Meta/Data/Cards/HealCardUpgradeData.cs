using Brakkel.Engine;

namespace Brakkel.Meta;

public class HealCardUpgradeData : DataAsset
{
    public List<HealSpellCardUpgrade> Upgrades = [];
}
