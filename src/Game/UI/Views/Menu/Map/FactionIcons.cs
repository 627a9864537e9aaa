using Brakkel.Composition;

namespace Brakkel.UI;

static class FactionIcons
{
    /// <summary>Shows the icons of the enemy factions in a level.</summary>
    public static void ShowFactions(this UiViewCollection list, IEnumerable<string> factions)
    {
        list.Clear();
        foreach (string faction in factions)
            if (DataHub.Instance.FactionsData.GetFactionInfo(faction)?.Icon is { } icon)
                ((UiViewFactionIcon)list.AddItem()).Image.Sprite = icon;
    }
}
