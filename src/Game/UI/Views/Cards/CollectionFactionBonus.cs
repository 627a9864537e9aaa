using Brakkel.Composition;

namespace Brakkel.UI;

public sealed class CollectionFactionBonus : UiCollection<UiViewFactionBonus>
{
    /// <summary>Shows the damage bonus that the player's deck gives against each faction.</summary>
    public void ShowBonuses()
    {
        if (Count == 0)
            foreach (var faction in DataHub.Instance.FactionsData.Factions)
            {
                var item = AddItem();
                (item.Icon.Sprite, item.FactionId) = (faction.Icon, faction.Id);
            }
        foreach (var item in GetItems())
            item.Text.Text = $"+{ServicesHub.Instance.HeroesGroupService.GetEnemyFactionDamageBonus(item.FactionId):0}%";
    }
}
