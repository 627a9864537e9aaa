using Brakkel.Composition;

namespace Brakkel.UI;

static class FactionIcons
{
    /// Who waits in a level.
    public static void ShowFactions(this UiViewCollection list, IEnumerable<string> factions)
    {
        list.Clear();
        foreach (string faction in factions)
            if (DataHub.Instance.FactionsData.GetFactionInfo(faction)?.Icon is { } icon)
                ((UiViewFactionIcon)list.AddItem()).Image.Sprite = icon;
    }
}
