using Brakkel.Engine;

namespace Brakkel.Meta;

public class FreezeCardUpgradeData : DataAsset
{
    public List<FreezeSpellCardUpgrade> Upgrades = [];
}
